import { z } from 'zod';
import type { NotificationRecord } from '../../services/notifications';
import { isFields, type NotificationFields } from './parsers';

const fields = z.record(z.string(), z.unknown());

/** What a push message carries; its own fields stand under `raw`, in older messages under `data`. */
const pushPayload = z.looseObject({
  id: z.union([z.string(), z.number()]).nullish(),
  raw: fields.nullish(),
  data: fields.nullish(),
});

export type PushPayload = z.infer<typeof pushPayload>;

/** The payload of a message, given as a record or as its JSON text; undefined for anything else. */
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

/** A push message as a notification of the inbox. */
export function pushNotificationObjectParser({ id, raw, data }: PushPayload): NotificationRecord {
  return { id: id ?? '', notificationId: id ?? '', utc_created_at: new Date(), read_at: null, data: { ...(raw ?? data) } };
}

type Typed = { type?: unknown; data?: NotificationFields | null };

export function getNotificationType({ type, data }: Typed): string {
  const raw = isFields(data?.raw) ? data.raw : undefined;
  return String(type || raw?.notificationType || data?.notificationType || '');
}

/** Kept out of the inbox: they have their own place in the app. */
const ignoredTypes = [
  'App\\Notifications\\UnreadMessagesEmail',
  'UnreadMessagesEmail',
  'UnreadMessagesPushNotification',
  'App\\Notifications\\ContractorRemovedFromCustomer',
  'ItercomMessageNotification',
  'EmailConfirmedPushNotification',
];

export const ignoreNotification = (notification: Typed) => ignoredTypes.includes(getNotificationType(notification));

export const filterIgnoredNotifications = <Item extends Typed>(notifications: Item[]) =>
  notifications.filter((notification) => !ignoreNotification(notification));

/** Removed from the phone's tray while the app is open: the cleaner sees the message there. */
export const dismissNotification = (notification: Typed) => getNotificationType(notification) === 'UnreadMessagesPushNotification';
