/*
 * Keeps the sandbox's notifications in one list on the world and serves them to the cleaner whose
 * account the request belongs to. `notificationsWorld` fills the list with four samples, `notify`
 * puts new entries in front, and the two routes read that same list and mark entries as read.
 * Nothing sorts it, so the order of adding is the order in which the app gets the entries.
 */
import type { FastifyInstance } from 'fastify';
import type { NotificationRecord } from '../../src/services/notifications';
import type { Sandbox } from '../sandbox';
import { accountOf } from '../session';
import { HOUR, moment } from '../times';
import type { World } from '../world';
import { DEMO_CLEANER } from './accounts';

export type Notification = NotificationRecord & { cleanerId: number };

/**
 * The `0` in the id keeps the samples apart from what `notify` adds: with the four samples in the
 * list, it goes on with `notification-5`, not `notification-05`. A sample that is read counts as
 * read at the moment it was created.
 */
const told = (id: number, hoursAgo: number, data: NotificationRecord['data'], isRead = true): Notification => {
  const time = moment(Date.now() - hoursAgo * HOUR);
  return {
    id: `notification-0${id}`,
    cleanerId: DEMO_CLEANER,
    data,
    read_at: isRead ? time : null,
    created_at: time,
    utc_created_at: time,
  };
};

export const notificationsWorld = () => ({
  /** The newest first. */
  notifications: [
    told(4, 2, { notificationType: 'NewProjectsNotification', body: '<b>Olivia Bennett</b> has new projects for you.' }, false),
    told(3, 26, { notificationType: 'TippingCleaners', body: '<b>Noah Fischer</b> has sent you a tip. Thank you for your work!' }),
    told(2, 75, { notificationType: 'News', link: '/news', body: 'New in Zelmo: see what your customers read about you.' }),
    told(1, 200, { body: 'Keep your calendar up to date, so that customers find you.' }),
  ] as Notification[],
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
  platform.post<{ Body: { notificationsId: unknown[] } }>('/api/3.0/notifications/read-many', ({ body }) => {
    // `??=` fills `read_at` only while it is null, so marking an entry again keeps the time of the
    // first reading.
    for (const one of sandbox.world.notifications) if (body.notificationsId.includes(one.id)) one.read_at ??= moment(Date.now());
    return {};
  });
}
