import type { NotificationSchedule } from '../../../services/notificationSchedule';
import { requestOf, scheduleOf, withHour, withType } from './schedule';

const options: NotificationSchedule['options'] = {
  days_of_week: ['mon', 'tue', 'wed'].map((value) => ({ value, text: value })),
  hours: ['06:00', '08:00'].map((value) => ({ value, text: value })),
  types: [],
};
const day = (name: string, from: string, to: string) => ({ day: name, from, to });
const everyDay = scheduleOf({ notification_schedule_id: 1, type: 'every_day', value: { from: '08:00', to: '20:00' }, options });

test('each day is sent as displayed, even if its stored times are missing', () => {
  const value = [{ day_of_week: 'mon', from: '08:00', to: null }, null];
  const custom = scheduleOf({ notification_schedule_id: 1, type: 'custom', value, options });
  expect(requestOf(withHour(custom, 2, 'to', '08:00'))).toEqual({
    type: 'custom',
    custom_days: [day('mon', '08:00', '06:00'), day('tue', '06:00', '06:00'), day('wed', '06:00', '08:00')],
  });
});

test('choosing a type sets its default hours, even if it was already selected', () => {
  expect(requestOf(everyDay)).toEqual({ type: 'every_day', from: '08:00', to: '20:00' });
  expect(requestOf(withType(everyDay, 'every_day', options))).toEqual({ type: 'every_day', from: '00:00', to: '00:00' });
  expect(requestOf(withType(everyDay, 'week_days', options))).toEqual({ type: 'week_days', from: '08:00', to: '17:00' });
});

test('choosing "custom" again keeps the days, but choosing another type resets them', () => {
  const custom = withHour(withType(everyDay, 'custom', options), 0, 'from', '06:00');
  expect(withType(custom, 'custom', options).days[0]).toEqual(day('mon', '06:00', '17:00'));
  expect(withType(withType(custom, 'every_day', options), 'custom', options).days[0]).toEqual(day('mon', '08:00', '17:00'));
});
