/*
 * Stores notifications as a kind plus the fields its text needs, and turns them into readable text
 * only when the app asks for them. `notify` adds to the world's list, and the routes narrow that
 * list to the requesting cleaner before they search, page or mark anything. The routes for
 * settings and schedule are registered here too, so one call sets up the whole area.
 */
import type { FastifyInstance } from 'fastify';
import type { NotificationRecord } from '../../../src/services/notifications';
import { inLanguage } from '../../language';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { utcText } from '../../times';
import type { World } from '../../world';
import { kinds } from './kinds';
import { notificationSchedule } from './schedule';
import { notificationSettings } from './settings';

export { addPastNotifications, manyNotifications } from './past';
export { createNotificationSettings } from './settings';

export type Kind = keyof typeof kinds;

/** The text follows from `kind`, unless there is a `body`. */
export type Notification = NotificationRecord & { cleanerId: number; data: Record<string, unknown> & { kind?: Kind; body?: string } };

export const notificationsWorld = () => ({
  /** Newest first. */
  notifications: [] as Notification[],
});

/** Adds a notification, with the fields that its text and the screen it opens need. */
export function notify(
  { notifications }: Pick<World, 'notifications'>,
  cleanerId: number,
  kind: Kind,
  fields: Record<string, unknown> = {},
  time = Date.now(),
) {
  // The type and the icon come from the `kinds` table, so callers name only the kind.
  const { type: notificationType, icon: css_class } = kinds[kind];
  const utc_created_at = utcText(time);
  // Ids count up from the length of the list, so they stay unique only as long as entries are
  // never removed.
  const id = `notification-${notifications.length + 1}`;
  // `fields` is spread first, so it can't replace the kind, type or icon.
  const data = { ...fields, kind, notificationType, css_class };
  // New entries go in front whatever their `time`, so a caller that adds several past ones must
  // start with the oldest.
  notifications.unshift({ id, cleanerId, data, read_at: null, created_at: utc_created_at, utc_created_at });
}

/** Returns the text in the language of the cleaner who has sent the request. */
function bodyOf({ kind, body = '', ...fields }: Notification['data']) {
  if (!kind) return body;
  // Each `{{name}}` is replaced by the field of that name: with `name: 'Host 3'`, it becomes "Host
  // 3". A field that `notify` wasn't given shows up as "undefined".
  return inLanguage(kinds[kind]).replace(/{{(\w+)}}/g, (_, name) => String(fields[name]));
}

export function notifications(fastify: FastifyInstance, sandbox: Sandbox) {
  notificationSettings(fastify, sandbox);
  notificationSchedule(fastify, sandbox);
  const ownOf = (request: Parameters<typeof accountOf>[1]) => {
    const { id } = accountOf(sandbox.world, request);
    // The filtered array is new, but its records are those of the world, so `read` can change them
    // in place.
    return sandbox.world.notifications.filter(({ cleanerId }) => cleanerId === id);
  };
  const read = (some: Notification[]) => {
    for (const one of some) one.read_at ??= utcText(Date.now());
    return {};
  };

  fastify.get<{ Querystring: { page?: string; limit?: string; query?: string } }>('/api/3.0/notifications', (request) => {
    const { page = '1', limit = '15', query = '' } = request.query;
    // Works on copies, so that the finished text doesn't end up in the stored record, where it
    // would stay in one language.
    const own = ownOf(request).map(({ cleanerId: _, ...one }) => ({ ...one, data: { ...one.data, body: bodyOf(one.data) } }));
    const found = own.filter(({ data }) => wordsOf(data.body).includes(query.trim().toLowerCase()));
    const [currentPage, size] = [Number(page), Number(limit)];
    // Pages count from 1: page 2 with a limit of 15 is `slice(15, 30)`, and 31 matches make 3
    // pages. The unread count covers all of the cleaner's notifications, not just those that match
    // the search.
    return {
      notifications: found.slice((currentPage - 1) * size, currentPage * size),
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

/**
 * Drops the tags, so that a search for "b" doesn't match every `<b>`.
 */
const wordsOf = (body: string) => body.replace(/<[^>]*>/g, '').toLowerCase();
