import type { FastifyInstance } from 'fastify';
import type { NotificationRecord } from '../../src/services/notifications';
import type { Sandbox } from '../sandbox';
import { accountOf } from '../session';
import { moment } from '../times';
import type { World } from '../world';

export type Notification = NotificationRecord & { cleanerId: number };

export const notificationsWorld = () => ({
  /** The newest first. */
  notifications: [] as Notification[],
});

/** What a cleaner is told; `data` is what the app reads of a push message too. */
export function notify(world: World, cleanerId: number, data: NotificationRecord['data']) {
  const utc_created_at = moment(Date.now());
  const id = `notification-${world.notifications.length + 1}`;
  world.notifications.unshift({ id, cleanerId, data, read_at: null, created_at: utc_created_at, utc_created_at });
}

export function notifications(platform: FastifyInstance, sandbox: Sandbox) {
  platform.get('/api/3.0/notifications', (request) => {
    const { id } = accountOf(sandbox.world, request);
    const own = sandbox.world.notifications.filter(({ cleanerId }) => cleanerId === id);
    return { notifications: own, currentPage: 1, lastPage: 1, totalUnreadCount: own.filter(({ read_at }) => !read_at).length };
  });
}
