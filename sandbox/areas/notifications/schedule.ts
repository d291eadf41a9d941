import type { FastifyInstance } from 'fastify';
import type { NewNotificationSchedule, NotificationSchedule } from '../../../src/services/notificationSchedule';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';

export const everyDay: NewNotificationSchedule = { type: 'every_day', from: '00:00', to: '00:00' };

const weekdays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
const options: NotificationSchedule['options'] = {
  days_of_week: weekdays.map((text) => ({ value: text.toLowerCase(), text })),
  hours: Array.from({ length: 24 }, (_, hour) => ({
    value: `${String(hour).padStart(2, '0')}:00`,
    text: `${hour % 12 || 12}:00 ${hour < 12 ? 'AM' : 'PM'}`,
  })),
  types: [
    { value: 'every_day', text: 'Every day' },
    { value: 'week_days', text: 'Weekdays Only' },
    { value: 'custom', text: 'Custom' },
  ],
};

/** Times when the cleaner allows notifications. */
export function notificationSchedule(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.get('/api/3.0/notification-schedules', (request) => {
    const { id, notificationSchedule: saved } = accountOf(sandbox.world, request);
    const value =
      saved.type === 'custom'
        ? saved.custom_days.map(({ day, from, to }) => ({ day_of_week: day, from, to }))
        : { from: saved.from, to: saved.to };
    return { data: { notification_schedule_id: id, type: saved.type, value, options } satisfies NotificationSchedule };
  });
  fastify.post<{ Params: { id: string }; Body: NewNotificationSchedule }>('/api/3.0/notification-schedules/:id', (request, reply) => {
    const account = accountOf(sandbox.world, request);
    if (String(account.id) !== request.params.id) return reply.code(404).send({});
    account.notificationSchedule = request.body;
    return {};
  });
  fastify.post('/api/3.0/new-notifications/notification-schedule-reset-to-system-default', (request) => {
    accountOf(sandbox.world, request).notificationSchedule = everyDay;
    return {};
  });
}
