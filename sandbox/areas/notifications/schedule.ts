/*
 * Lets a cleaner read, replace and reset the hours in which notifications are allowed. The
 * schedule is kept on the account in the form in which the app sends it, and the GET route
 * reshapes it and adds the choices for the dropdowns in the current language.
 */
import type { FastifyInstance } from 'fastify';
import type { NewNotificationSchedule, NotificationSchedule } from '../../../src/services/notificationSchedule';
import { capitalize } from '../../../src/utils/wording';
import { text } from '../../language';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { clockOf, weekdayOf } from '../../times';

/**
 * Accounts share this one object, as both new settings and the reset hand it out. Change a
 * schedule by assigning a new object, never by editing the saved one.
 */
export const everyDay: NewNotificationSchedule = { type: 'every_day', from: '00:00', to: '00:00' };

/** Formats an hour, e.g. "8:00 PM" or "20:00", in the cleaner's language. */
export const clock = (time: string) => clockOf(`2024-01-01 ${time} UTC`, 'UTC');

const weekdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];
/**
 * From the value the API uses to the last part of the text's key: `week_days` is found under
 * `dropdown.weekDays`.
 */
const types = { every_day: 'everyDay', week_days: 'weekDays', custom: 'custom' };

const options = (): NotificationSchedule['options'] => ({
  // This month began on a Monday.
  days_of_week: weekdays.map((value, i) => ({ value, text: capitalize(weekdayOf(`2024-01-0${i + 1}`)) })),
  hours: Array.from({ length: 24 }, (_, hour) => {
    const value = `${String(hour).padStart(2, '0')}:00`;
    return { value, text: clock(value) };
  }),
  types: Object.entries(types).map(([value, key]) => ({ value, text: text(`notificationsSettings.notificationSchedule.dropdown.${key}`) })),
});

/** Times when the cleaner allows notifications. */
export function notificationSchedule(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.get('/api/3.0/notification-schedules', (request) => {
    const { id, notificationSchedule: saved } = accountOf(sandbox.world, request);
    // A custom schedule is a list with one entry per saved day, while the other types have a
    // single pair of hours.
    const value =
      saved.type === 'custom'
        ? saved.custom_days.map(({ day, from, to }) => ({ day_of_week: day, from, to }))
        : { from: saved.from, to: saved.to };
    return { data: { notification_schedule_id: id, type: saved.type, value, options: options() } satisfies NotificationSchedule };
  });
  fastify.post<{ Params: { id: string }; Body: NewNotificationSchedule }>('/api/3.0/notification-schedules/:id', (request, reply) => {
    const account = accountOf(sandbox.world, request);
    // The GET route gives out the account's id as the schedule's id, so only that id is accepted
    // here. The parameter is text, hence the `String`.
    if (String(account.id) !== request.params.id) return reply.code(404).send({});
    account.notificationSchedule = request.body;
    return {};
  });
  fastify.post('/api/3.0/new-notifications/notification-schedule-reset-to-system-default', (request) => {
    accountOf(sandbox.world, request).notificationSchedule = everyDay;
    return {};
  });
}
