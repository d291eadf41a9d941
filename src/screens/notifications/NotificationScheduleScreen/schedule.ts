import type { NewNotificationSchedule, NotificationSchedule, ScheduleType } from '../../../services/notificationSchedule';

type Period = { from: string; to: string };
type Day = Period & { day: string | number };

/** Notifications are allowed within one period, or within one for each day of the week. */
export type Schedule = Period & { type: ScheduleType; days: Day[] };

type Options = NotificationSchedule['options'];

const wholeDay = { from: '00:00', to: '00:00' };
const workingHours = { from: '08:00', to: '17:00' };

export const systemDefault: NewNotificationSchedule = { type: 'every_day', ...wholeDay };

/** Returns the schedule for the form. Missing times of a day default to the first option. */
export function scheduleOf({ type, value, options }: NotificationSchedule): Schedule {
  const firstHour = String(options.hours[0]?.value ?? wholeDay.from);
  const saved = Array.isArray(value) ? value : [];
  const days = options.days_of_week.map(({ value: day }, position) => {
    const { day_of_week = day, from, to } = saved[position] ?? {};
    return { day: day_of_week, from: from ?? firstHour, to: to ?? firstHour };
  });
  return { type, days, ...(Array.isArray(value) ? wholeDay : { from: value.from, to: value.to }) };
}

/** Changes the type and sets its default hours. The hours of the days stay only if "custom" was already selected. */
export const withType = (schedule: Schedule, type: ScheduleType, options: Options): Schedule => ({
  type,
  ...(type === 'week_days' ? workingHours : wholeDay),
  days:
    type === 'custom' && schedule.type !== 'custom'
      ? options.days_of_week.map(({ value: day }) => ({ day, ...workingHours }))
      : schedule.days,
});

/** Changes one end of a period. In a custom schedule, `row` is the index of the day. */
export const withHour = (schedule: Schedule, row: number, bound: 'from' | 'to', hour: string): Schedule =>
  schedule.type === 'custom'
    ? { ...schedule, days: schedule.days.map((day, i) => (i === row ? { ...day, [bound]: hour } : day)) }
    : { ...schedule, [bound]: hour };

export const requestOf = ({ type, from, to, days }: Schedule): NewNotificationSchedule =>
  type === 'custom' ? { custom_days: days, type } : { from, to, type };
