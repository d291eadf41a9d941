import { AppState } from 'react-native';
import { push } from '../platform/push';
import {
  changeIntercomUnreadMessageStatus,
  fetchAllFailure,
  fetchAllSuccess,
  markAllAsRead,
  markAsRead,
  markingAllAsRead,
  newNotification,
  setNavigateActionAfterLogin,
  setNotificationsAsRead,
  updateLoading,
} from '../reducers/notification';
import type { AppThunk } from '../reducers/store';
import { track } from '../services/analytics';
import type { ErrorHandling } from '../services/http';
import {
  fetchNotificationsPage,
  type NotificationRecord,
  readAllNotifications,
  readNotification,
  readNotifications,
} from '../services/notifications';
import { deviceEvents } from '../utils/deviceEvents';
import { upToDate } from '../utils/latest';
import { logError } from '../utils/logError';
import { getCurrentNavigationRoutes } from '../utils/navigation';
import { effectsOf, isFields, NotificationParserFactory } from '../utils/notifications/parsers';
import { dismissNotification, getNotificationType, ignoreNotification, type PushPayload } from '../utils/notifications/pushMessages';
import { debounce } from '../utils/timing';
import { refreshContractorQuietly } from './contractor';
import { customerRecords, refreshCustomersQuietly } from './customers';
import { refreshOpenProject } from './projects';

/** Prevents stale loads of the inbox. Wrap changes in `change`, or a load in flight may undo them on the screen. */
export const inbox = upToDate();

export const fetchNotifications =
  (page = 1, config?: ErrorHandling): AppThunk =>
  async (dispatch) => {
    dispatch(updateLoading(true));
    try {
      dispatch(fetchAllSuccess(await inbox.read(() => fetchNotificationsPage(page, config))));
      dispatch(updateLoading(false));
    } catch (error) {
      dispatch(updateLoading(false));
      dispatch(fetchAllFailure(error instanceof Error ? error.message : ''));
    }
  };

export const markAllNotificationsAsRead = (): AppThunk => async (dispatch) => {
  dispatch(markingAllAsRead(true));
  try {
    await inbox.change(readAllNotifications);
    dispatch(markAllAsRead());
  } finally {
    dispatch(markingAllAsRead(false));
  }
};

/** Optimistic update: a failure only shows the common error message. */
export const markNotificationsAsRead =
  (ids: (string | number)[]): AppThunk =>
  async (dispatch) => {
    inbox.change(() => readNotifications(ids)).catch(() => {});
    dispatch(setNotificationsAsRead(ids));
  };

/** No screen uses it yet. */
export const markNotificationAsRead =
  (id: string | number): AppThunk =>
  async (dispatch) => {
    await inbox.change(() => readNotification(id));
    dispatch(markAsRead(id));
  };

/** Debounced, because a host who changes many projects causes a push message for each. */
const refreshSoon = debounce((refresh: () => void) => refresh());

/** Handles a push message: received while the app runs (`isReceived`), or tapped. */
export const handleNotifications =
  (notification: NotificationRecord, isReceived = false): AppThunk =>
  async (dispatch, getState) => {
    const type = getNotificationType(notification);
    if (AppState.currentState === 'active' && dismissNotification(notification)) push.dismiss(String(notification.notificationId));
    if (type === 'ItercomMessageNotification') dispatch(handleItercomMessageNotification());
    if (!ignoreNotification(notification)) {
      inbox.changed();
      dispatch(newNotification(notification));
    }

    // The message may be about the device's previous cleaner, so ask the server about the current one.
    if (effectsOf(type).changesCleaner && getState().navigation.isLoggedIn) dispatch(refreshContractorQuietly());
    if (isReceived) dispatch(handleIncomingDataToRefresh(notification));
    else {
      dispatch(moveToRightScreen(notification));
      // The app was in the background and didn't receive the message. Other screens reload when they are focused.
      deviceEvents.emit('RefreshHomeInfo');
    }
    // Reports received messages as clicks, too.
    trackNotificationOnMixPanel(notification);
  };

const handleIncomingDataToRefresh =
  (notification: NotificationRecord): AppThunk =>
  async (dispatch) => {
    for (const reloaded of effectsOf(getNotificationType(notification)).reloads ?? []) {
      if (reloaded === 'job') refreshSoon(() => dispatch(refreshOpenProject()));
      else if (reloaded === 'customers') {
        customerRecords.changed();
        dispatch(refreshCustomersQuietly());
      } else deviceEvents.emit(reloaded);
    }
  };

const handleItercomMessageNotification = (): AppThunk => async (dispatch) => {
  const isElsewhere = getCurrentNavigationRoutes().currentScreen !== 'SupportScreen';
  if (AppState.currentState === 'active' && isElsewhere) dispatch(changeIntercomUnreadMessageStatus(true));
};

/** Stores the notification's screen, which the home screen opens, now or after the next log-in. */
export const moveToRightScreen =
  (notification: NotificationRecord): AppThunk =>
  async (dispatch) => {
    try {
      const parser = NotificationParserFactory.create(notification);
      dispatch(setNavigateActionAfterLogin({ routeName: parser.getRoute(), routeArguments: parser.getArguments() }));
    } catch (error) {
      logError(error);
    }
  };

/** Reports a click on a notification that has a type and a text. */
export function trackNotificationOnMixPanel(notification: NotificationRecord | PushPayload) {
  const type = getNotificationType(notification);
  const data = notification.data ?? {};
  const source = data.body ? data : isFields(data.raw) ? data.raw : {};
  if (type && source.body) {
    track('Contractor Click on Push Notification', { notification_body: source.body, notification_type: type });
  }
}
