import type { NotificationRecord } from '../reducers/notification';
import { http, path } from './http';

type NotificationsPage = { notifications: NotificationRecord[]; currentPage: number; lastPage: number; totalUnreadCount: number };

export async function fetchNotificationsPage(page: number, signal?: AbortSignal): Promise<NotificationsPage> {
  const { data } = await http.get<NotificationsPage>('/api/3.0/notifications', { params: { page }, signal });
  return data;
}

export async function readNotification(id: string | number): Promise<void> {
  await http.get(path`/api/1.0/notifications/${id}/mark-as-read`);
}

export async function readNotifications(notificationsId: (string | number)[]): Promise<void> {
  await http.post('/api/3.0/notifications/read-many', { notificationsId });
}

export async function readAllNotifications(): Promise<void> {
  await http.post('/api/3.0/notifications/mark-all-as-read');
}
