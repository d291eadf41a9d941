import { z } from 'zod';
import type { NotificationRecord } from '../../services/notifications';
import { effectsOf, isFields, type NotificationFields } from './parsers';

/** The server may send an empty record as []. */
const fields = z.record(z.string(), z.unknown()).nullish().catch(null);

/** Payload of a push message. The notification's fields are under `raw`, in older messages under `data`. */
const pushPayload = z.looseObject({
  id: z.union([z.string(), z.number()]).nullish(),
  raw: fields,
  data: fields,
});

export type PushPayload = z.infer<typeof pushPayload>;

/** Parses the payload of a message, given as an object or as JSON. Returns `undefined` for anything else. */
export function readPushPayload(payload: unknown): PushPayload | undefined {
  const record = typeof payload === 'string' ? parseJson(payload) : payload;
  return pushPayload.safeParse(record).data;
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Converts a push message into a notification of the inbox. */
export function pushNotificationObjectParser({ id, raw, data }: PushPayload): NotificationRecord {
  return { id: id ?? '', notificationId: id ?? '', utc_created_at: new Date(), read_at: null, data: { ...(raw ?? data) } };
}

type Typed = { type?: unknown; data?: NotificationFields | null };

export function getNotificationType({ type, data }: Typed): string {
  const raw = isFields(data?.raw) ? data.raw : undefined;
  return String(type || raw?.notificationType || data?.notificationType || '');
}

export const ignoreNotification = (notification: Typed) => Boolean(effectsOf(getNotificationType(notification)).isHidden);

export const filterIgnoredNotifications = <Item extends Typed>(notifications: Item[]) =>
  notifications.filter((notification) => !ignoreNotification(notification));

/** Whether to remove the message from the notification tray while the app is open, because the app shows it. */
export const dismissNotification = (notification: Typed) => getNotificationType(notification) === 'UnreadMessagesPushNotification';
