import type { FastifyInstance } from 'fastify';
import type { NotificationRecord } from '../../../src/services/notifications';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { utcText } from '../../times';
import type { World } from '../../world';
import { notificationSchedule } from './schedule';
import { notificationSettings } from './settings';

export { addPastNotifications, manyNotifications } from './past';
export { createNotificationSettings } from './settings';

export type Notification = NotificationRecord & { cleanerId: number; data: object };

/** Fields of a notification that the app reads. The type determines the screen that opens, which may need more fields. */
export type Told = { notificationType?: string; body: string; css_class?: string; link?: string } & Record<string, unknown>;

export const notificationsWorld = () => ({
  /** Newest first. */
  notifications: [] as Notification[],
});

/** Adds a notification. Push messages carry the same data. */
export function notify(world: World, cleanerId: number, data: Told) {
  const utc_created_at = utcText(Date.now());
  const id = `notification-${world.notifications.length + 1}`;
  world.notifications.unshift({ id, cleanerId, data, read_at: null, created_at: utc_created_at, utc_created_at });
}

export function notifications(fastify: FastifyInstance, sandbox: Sandbox) {
  notificationSettings(fastify, sandbox);
  notificationSchedule(fastify, sandbox);
  const ownOf = (request: Parameters<typeof accountOf>[1]) => {
    const { id } = accountOf(sandbox.world, request);
    return sandbox.world.notifications.filter(({ cleanerId }) => cleanerId === id);
  };
  const read = (some: Notification[]) => {
    for (const one of some) one.read_at ??= utcText(Date.now());
    return {};
  };

  fastify.get<{ Querystring: { page?: string; limit?: string; query?: string } }>('/api/3.0/notifications', (request) => {
    const { page = '1', limit = '15', query = '' } = request.query;
    const own = ownOf(request);
    const found = own.filter(({ data }) => wordsOf(data.body).includes(query.trim().toLowerCase()));
    const [currentPage, size] = [Number(page), Number(limit)];
    return {
      notifications: found.slice((currentPage - 1) * size, currentPage * size).map(({ cleanerId: _, ...one }) => one),
      currentPage,
      lastPage: Math.max(1, Math.ceil(found.length / size)),
      total: found.length,
      totalUnreadCount: own.filter(({ read_at }) => !read_at).length,
    };
  });

  type One = { Params: { id: string } };
  fastify.post<One>('/api/3.0/notifications/mark/:id', (request) => read(ownOf(request).filter(({ id }) => id === request.params.id)));
  fastify.get<One>('/api/1.0/notifications/:id/mark-as-read', (request) =>
    read(ownOf(request).filter(({ id }) => id === request.params.id)),
  );
  fastify.post<{ Body: { notificationsId: unknown[] } }>('/api/3.0/notifications/read-many', (request) =>
    read(ownOf(request).filter(({ id }) => request.body.notificationsId.includes(id))),
  );
  fastify.post('/api/3.0/notifications/mark-all-as-read', (request) => read(ownOf(request)));
}

const wordsOf = (body: unknown) =>
  String(body)
    .replace(/<[^>]*>/g, '')
    .toLowerCase();
