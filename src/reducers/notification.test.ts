/*
 * Tests how the notification reducer keeps its list, page position and unread count in step. The
 * cases start from a first page whose unread total is 3 although it holds at most one unread
 * entry, as the other unread ones are on pages that aren't loaded. Further actions then run
 * through stateAfter.
 */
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

/**
 * A null read_at means unread.
 */
const entry = (id: number, read_at: string | null = null) => ({ id, read_at, data: {}, utc_created_at: '' });
/**
 * A fixed time in the past, so that a test notices if marking as read overwrites it.
 */
const earlier = '2024-05-01T12:00:00Z';
const page = (currentPage: number, ...notifications: ReturnType<typeof entry>[]) =>
  fetchAllSuccess({ notifications, currentPage, lastPage: 2, totalUnreadCount: 3 });

// Each row has a name, the actions after the first page, and the expected count, starting from 3.
// Entry 1 is unread and entry 2 was read before. Reading 1, 2 and 99 gives 1: entry 2 doesn't
// count, and 99 isn't loaded, so it counts as unread.
test.each<[string, UnknownAction[], number]>([
  ['falls when a notification is read', [markAsRead('1')], 2],
  ['ignores a notification that was read before', [markAsRead(2)], 3],
  ['falls once when a notification is read twice', [markAsRead(1), markAsRead(1)], 2],
  ['falls for a notification that isn’t loaded', [markAsRead(99)], 2],
  ['ignores read notifications among several', [setNotificationsAsRead([1, 2, 99])], 1],
  ['never falls below 0', [setNotificationsAsRead([1, 96, 97, 98, 99])], 0],
  ['is 0 when all are read', [markAllAsRead()], 0],
  ['rises with a new notification', [newNotification(entry(5))], 4],
  ['rises only once if the notification is tapped', [newNotification(entry(5)), newNotification(entry(5))], 4],
  ['rises with each notification without an id', [newNotification({ ...entry(0), id: '' }), newNotification({ ...entry(0), id: '' })], 5],
])('the unread count %s', (_, actions, unread) => {
  const state = stateAfter(notification, page(1, entry(1), entry(2, earlier)), ...actions);
  expect(state.unreadNotificationsCount).toBe(unread);
});

test('earlier read times are kept', () => {
  const { notifications } = stateAfter(notification, page(1, entry(1), entry(2, earlier)), markAllAsRead());
  expect(notifications).toEqual([entry(1, expect.any(String)), entry(2, earlier)]);
});

test('later pages and new notifications join the list, and the first page replaces it', () => {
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
  // Loading the first page again drops entries 3, 1 and 2 and starts the paging over, so the next
  // page is 2.
  expect(notification(grown, page(1, entry(4)))).toMatchObject({ notifications: [{ id: 4 }], currentPage: 2, hasMorePages: true });
});
