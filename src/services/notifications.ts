/*
 * Loads the inbox page by page and marks entries as read: one, several or all. The marking
 * functions return nothing, so callers update their own copies of the records and the unread
 * count.
 */
import { type ErrorHandling, http, path } from './http';

type Id = number | string;

/** Entry of the inbox, loaded from the server or created from a push message. */
export type NotificationRecord = {
  /**
   * May be a number or a string. Compare ids in one form, because 1 === "1" is false.
   */
  id: Id;
  notificationId?: Id;
  data: Readonly<Record<string, unknown>> | null;
  read_at: string | null;
  created_at?: string;
  /**
   * Turn both forms into a `Date` before sorting entries by time.
   */
  utc_created_at: string | Date;
};

export type NotificationsPage = { notifications: NotificationRecord[]; currentPage: number; lastPage: number; totalUnreadCount: number };

/**
 * `config` is spread last, so its values win over the ones set here.
 */
export async function fetchNotificationsPage(page: number, config?: ErrorHandling): Promise<NotificationsPage> {
  const { data } = await http.get<NotificationsPage>('/api/3.0/notifications', {
    answer: 'record',
    lists: ['notifications'],
    params: { page },
    ...config,
  });
  return data;
}

export const notificationsPath = '/api/3.0/notifications';

export async function markNotification(id: Id): Promise<void> {
  await http.post(path`/api/3.0/notifications/mark/${id}`);
}

/** Like `markNotification`, with an older endpoint. */
export async function readNotification(id: Id): Promise<void> {
  await http.get(path`/api/1.0/notifications/${id}/mark-as-read`);
}

export async function readNotifications(notificationsId: Id[]): Promise<void> {
  await http.post('/api/3.0/notifications/read-many', { notificationsId });
}

export async function readAllNotifications(): Promise<void> {
  await http.post('/api/3.0/notifications/mark-all-as-read');
}
