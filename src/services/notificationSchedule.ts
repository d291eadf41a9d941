/*
 * Loads the times for notifications and saves a new choice. `saveNotificationSchedule` needs the
 * `notification_schedule_id` of the loaded schedule, so fetching comes first. The loaded and the
 * saved form differ, so one can't be passed on as the other.
 */
import { http, path } from './http';
import type { Choice } from './notificationSettings';

export type ScheduleType = 'every_day' | 'week_days' | 'custom';

/** Times look like "08:00". Null means the first of the options. */
export type ScheduleDay = { day_of_week: string | number; from: string | null; to: string | null };

export type NotificationSchedule = {
  notification_schedule_id: number;
  type: ScheduleType;
  /**
   * The type doesn't tie this to `type`, so use `Array.isArray` to tell the forms apart. Entries
   * of the array may be null.
   */
  value: (ScheduleDay | null)[] | { from: string; to: string };
  options: { days_of_week: Choice[]; hours: Choice[]; types: Choice[] };
};

export async function fetchNotificationSchedule(): Promise<NotificationSchedule> {
  const { data } = await http.get<{ data: NotificationSchedule }>('/api/3.0/notification-schedules', {
    answer: 'record',
    lists: ['data.options.days_of_week', 'data.options.hours', 'data.options.types'],
    positional: ['data.value'],
  });
  return data.data;
}

/**
 * Null times must be replaced by real ones before saving, and `day_of_week` becomes `day` inside
 * `custom_days`.
 */
export type NewNotificationSchedule =
  | { type: 'every_day' | 'week_days'; from: string; to: string }
  | { type: 'custom'; custom_days: { day: string | number; from: string; to: string }[] };

export async function saveNotificationSchedule(id: number, schedule: NewNotificationSchedule): Promise<void> {
  await http.post(path`/api/3.0/notification-schedules/${id}`, schedule);
}

/** Unused: the screen saves the default schedule instead. */
export async function resetNotificationSchedule(): Promise<void> {
  await http.post('/api/3.0/new-notifications/notification-schedule-reset-to-system-default');
}
