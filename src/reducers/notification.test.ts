import type { UnknownAction } from '@reduxjs/toolkit';
import {
  changeIntercomUnreadMessageStatus,
  fetchAllSuccess,
  markAllAsRead,
  markAsRead,
  newNotification,
  notification,
  setNotificationsAsRead,
} from './notification';
import { stateAfter } from './stateAfter';

const entry = (id: number, read_at: string | null = null) => ({ id, read_at, data: {}, utc_created_at: '' });
const earlier = '2024-05-01T12:00:00Z';
const page = (currentPage: number, ...notifications: ReturnType<typeof entry>[]) =>
  fetchAllSuccess({ notifications, currentPage, lastPage: 2, totalUnreadCount: 3 });

test.each<[string, UnknownAction[], number]>([
  ['one that is read', [markAsRead('1')], 2],
  ['one that was read before', [markAsRead(2)], 3],
  ['one that is read twice', [markAsRead(1), markAsRead(1)], 2],
  ['one that isn’t loaded', [markAsRead(99)], 2],
  ['several, one of them read before', [setNotificationsAsRead([1, 2, 99])], 1],
  ['more than there are', [setNotificationsAsRead([1, 96, 97, 98, 99])], 0],
  ['all', [markAllAsRead()], 0],
  ['a new one', [newNotification(entry(5))], 4],
  ['one that is received, then tapped', [newNotification(entry(5)), newNotification(entry(5))], 4],
  ['two without an id', [newNotification({ ...entry(0), id: '' }), newNotification({ ...entry(0), id: '' })], 5],
])('unread notifications after %s', (_, actions, unread) => {
  const state = stateAfter(notification, page(1, entry(1), entry(2, earlier)), ...actions);
  expect(state.unreadNotificationsCount).toBe(unread);
});

test('the time of reading is kept', () => {
  const { notifications } = stateAfter(notification, page(1, entry(1), entry(2, earlier)), markAllAsRead());
  expect(notifications).toEqual([entry(1, expect.any(String)), entry(2, earlier)]);
});

test('the inbox grows by pages and by what arrives, and starts anew with the first page', () => {
  const grown = stateAfter(
    notification,
    changeIntercomUnreadMessageStatus(true),
    page(1, entry(1)),
    newNotification(entry(3)),
    // The new notification has moved entry 1 to the second page.
    page(2, entry(1), entry(2)),
  );
  expect(grown).toMatchObject({
    notifications: [{ id: 3 }, { id: 1 }, { id: 2 }],
    currentPage: 3,
    hasMorePages: false,
    unreadIntercomMessage: true,
  });
  expect(notification(grown, page(1, entry(4)))).toMatchObject({ notifications: [{ id: 4 }], currentPage: 2, hasMorePages: true });
});
