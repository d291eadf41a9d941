/*
 * Holds the loaded notifications, the paging position, the unread count and the screen to open
 * after log-in. Fetched pages set the list and take the unread count from the server; between
 * fetches, new and read notifications adjust that count locally. The count also covers
 * notifications that aren't loaded, so it can't be derived from the list. Actions whose payload
 * keys are state fields share one matcher, and the others have their own case.
 */
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import type { NotificationRecord, NotificationsPage } from '../services/notifications';
import type { ScreenParams, ScreenRoute } from '../utils/navigation';
import { joinPages } from './joinPages';
import { replaceFields } from './replaceFields';

type Id = NotificationRecord['id'];

/** The screen that a tapped notification opens. */
export type NavigateActionAfterLogin = { routeName: ScreenRoute; routeArguments: ScreenParams };

export const updateLoading = createAction('UPDATE_LOADING_NOTIFICATIONS', (loading: boolean) => ({ payload: { loading } }));
/**
 * The payload is the page as fetched, without a prepare function.
 */
export const fetchAllSuccess = createAction<NotificationsPage>('FETCH_ALL_NOTIFICATIONS_SUCCESS');
export const fetchAllFailure = createAction('FETCH_ALL_NOTIFICATIONS_FAILURE', (notifications: string) => ({ payload: { notifications } }));
export const newNotification = createAction('ADD_NEW_NOTIFICATION', (notification: NotificationRecord) => ({ payload: { notification } }));
export const markAsRead = createAction('MARK_AS_READ', (notificationId: Id) => ({ payload: { notificationId } }));
export const setNotificationsAsRead = createAction('MARK_NOTIFICATIONS_AS_READ', (notificationsId: Id[]) => ({
  payload: { notificationsId },
}));
export const markAllAsRead = createAction('MARK_ALL_AS_READ');
/**
 * Sets only the flag. The entries and the count change with markAllAsRead.
 */
export const markingAllAsRead = createAction('MARKING_ALL_AS_READ', (markingAll: boolean) => ({
  payload: { markingAllAsRead: markingAll },
}));
export const setNotificationPayload = createAction('SET_NOTIFICATION_PAYLOAD', (notificationPayload: NotificationRecord) => ({
  payload: { notificationPayload },
}));
export const cleanNotificationPayload = createAction('CLEAN_NOTIFICATION_PAYLOAD');
export const changeIntercomUnreadMessageStatus = createAction('CHANGE_INTERCOM_UNREAD_MESSAGE_STATUS', (status: boolean) => ({
  payload: { status },
}));
export const setNavigateActionAfterLogin = createAction(
  'SET_NAVIGATE_ACTION_AFTER_LOGIN',
  (navigateActionAfterLogin: NavigateActionAfterLogin | null) => ({ payload: { navigateActionAfterLogin } }),
);
/** For the log-in of another cleaner, because earlier notifications weren't for them. */
export const forgetNotifications = createAction('FORGET_NOTIFICATIONS');

export type NotificationState = {
  /**
   * New arrivals are put in front, and later pages are joined to the list.
   */
  notifications: NotificationRecord[];
  /** The next page to load. */
  currentPage: number;
  lastPage: number;
  loading: boolean;
  /**
   * Whether currentPage, which is already the next one, can still be loaded.
   */
  hasMorePages: boolean;
  /** Unused: always null. The screen to open is in `navigateActionAfterLogin`. */
  notificationPayload: NotificationRecord | null;
  unreadIntercomMessage: boolean;
  markingAllAsRead: boolean;
  unreadNotificationsCount: number;
  navigateActionAfterLogin: NavigateActionAfterLogin | null;
};

const initialState: NotificationState = {
  notifications: [],
  currentPage: 1,
  lastPage: 1,
  loading: false,
  hasMorePages: false,
  notificationPayload: null,
  unreadIntercomMessage: false,
  markingAllAsRead: false,
  unreadNotificationsCount: 0,
  navigateActionAfterLogin: null,
};

/**
 * The payload keys of these actions must equal fields of NotificationState, because they are
 * passed to replaceFields unchanged. changeIntercomUnreadMessageStatus can't join them: its key is
 * `status`.
 */
const isFieldUpdate = isAnyOf(updateLoading, markingAllAsRead, setNotificationPayload, setNavigateActionAfterLogin);

export const notification = createReducer(initialState, (on) => {
  // Page 1 replaces the list, and later pages are joined to it, since new arrivals can push an
  // entry onto the next page and make it come twice. After page 1 of 2, currentPage is 2 and
  // hasMorePages is true; after page 2 of 2 they are 3 and false.
  on.addCase(fetchAllSuccess, (state, { payload: { notifications, currentPage, lastPage, totalUnreadCount } }) =>
    replaceFields(state, {
      notifications: currentPage === 1 ? notifications : joinPages(state.notifications, notifications),
      hasMorePages: currentPage < lastPage,
      currentPage: currentPage + 1,
      lastPage,
      unreadNotificationsCount: totalUnreadCount,
      loading: false,
    }),
  );
  on.addCase(newNotification, (state, { payload: { notification: arrived } }) => {
    // Comes before the check for duplicates, so loading also ends when the notification is already
    // listed.
    state.loading = false;
    // A push message arrives twice if it is received and then tapped.
    if (arrived.id !== '' && state.notifications.some(({ id }) => String(id) === String(arrived.id))) return;
    state.notifications.unshift(arrived);
    // Must stay after the return above, or tapping a received notification would count it twice.
    // Notifications without an id can't be compared, so each of them counts.
    state.unreadNotificationsCount += 1;
  });
  on.addCase(markAsRead, (state, { payload }) => read(state, [payload.notificationId]));
  on.addCase(setNotificationsAsRead, (state, { payload }) => read(state, payload.notificationsId));
  on.addCase(markAllAsRead, (state) => {
    // `??=` fills in only missing times, so notifications that were read earlier keep theirs.
    for (const one of state.notifications) one.read_at ??= dayjs().format();
    // Set to 0 rather than lowered per entry, because unread notifications on pages that aren't
    // loaded count too.
    state.unreadNotificationsCount = 0;
  });
  // Returning the initial state resets everything here, including navigateActionAfterLogin. A
  // screen to open must be set after this action.
  on.addCase(forgetNotifications, () => initialState);
  on.addCase(cleanNotificationPayload, (state) => {
    state.notificationPayload = null;
  });
  on.addCase(changeIntercomUnreadMessageStatus, (state, { payload }) => {
    state.unreadIntercomMessage = payload.status;
  });
  on.addMatcher(isFieldUpdate, (state, { payload }) => replaceFields(state, payload));
});

/** Marks notifications as read. Those not loaded are assumed to be unread. */
function read(state: NotificationState, ids: Id[]) {
  for (const id of ids) {
    // Ids can be numbers or strings, so markAsRead('1') must find the entry with id 1.
    const loaded = state.notifications.find((one) => String(one.id) === String(id));
    // Skips entries that already have a read time, so reading one twice lowers the count once. An
    // id that isn't loaded gives undefined and goes on to the count.
    if (loaded?.read_at) continue;
    if (loaded) loaded.read_at = dayjs().format();
    // With a count of 3 and five unread ids, it goes 2, 1, 0, 0, 0.
    state.unreadNotificationsCount = Math.max(0, state.unreadNotificationsCount - 1);
  }
}
