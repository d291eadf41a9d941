/*
 * Checks what a push message does to the store, the screens and the server, and how it interacts
 * with a load of the inbox. `handle` sends one message through the parser and the thunk into a new
 * store and returns the state; the effects outside the store are read from `emit`, `dismiss` and
 * the request list `asked`. These three and `AppState` are shared by the tests, so they are reset
 * before each one.
 */
import { AppState } from 'react-native';
import { push } from '../platform/push';
import { setProfile } from '../reducers/contractor';
import { updateIsLoggedIn } from '../reducers/navigation';
import { setProject } from '../reducers/project';
import { resetStore } from '../reducers/rootReducer';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import type { ContractorAnswer } from '../services/contractor';
import type { ProjectAnswer } from '../services/projects';
import { deviceEvents } from '../utils/deviceEvents';
import { setCurrentNavigationState } from '../utils/navigation';
import { pushNotificationObjectParser } from '../utils/notifications/pushMessages';
import { wait } from '../utils/timing';
import { fetchNotifications, handleNotifications } from './notifications';

jest.mock('../platform/push', () => ({ push: { dismiss: jest.fn() } }));
const dismiss = jest.mocked(push.dismiss);
const emit = jest.spyOn(deviceEvents, 'emit');
const asked = answerRequests({
  'GET /api/3.0/notifications': { status: 500 },
  'GET /api/3.0/contractors/contractor-data': { data: { id: 7, email: 'ana@example.com' } },
});

beforeEach(() => {
  jest.clearAllMocks();
  // Emptied in place, because the answering code keeps adding requests to this same array.
  asked.length = 0;
  AppState.currentState = 'active';
});

/**
 * Reads the state without awaiting the dispatch. That works as long as `handleNotifications` has
 * no `await` before its store changes, since an async function runs synchronously up to its first
 * one.
 */
function handle(notificationType: string, isReceived = true, fields = {}) {
  const store = createStore();
  store.dispatch(handleNotifications(pushNotificationObjectParser({ id: 7, raw: { notificationType, ...fields } }), isReceived));
  return store.getState();
}

test.each<[string, number, string[]]>([
  ['NewProjectsNotification', 1, ['ReloadList', 'RefreshHomeInfo']],
  ['ProjectCancelled', 1, ['ReloadList']],
  ['ProjectChanged', 1, ['ProjectsChanged', 'RefreshHomeInfo']],
  ['PriceChangedPushNotification', 1, ['ProjectsChanged']],
  ['PriceChangeRequestAccepted', 1, ['ProjectsChanged']],
  ['UpcomingProject', 1, ['RefreshHomeInfo']],
  ['CleanerPaymentReceived', 1, ['RefreshHomeInfo']],
  ['MarketplaceNewCustomerAlert', 1, ['RefreshOffersAndBids']],
  ['UnreadMessagesPushNotification', 0, []],
])('a received %s adds %i to the inbox and refreshes its screens', (type, inInbox, events) => {
  const { notification } = handle(type);
  expect(notification.notifications).toHaveLength(inInbox);
  // Only a tap may choose a screen to open, so a received message leaves this null.
  expect(notification.navigateActionAfterLogin).toBeNull();
  expect(emit.mock.calls).toEqual(events.map((event) => [event]));
});

test('many project changes at once reload the open job only once', async () => {
  const store = createStore();
  store.dispatch(setProject({ id: 1, isAssignment: true } as ProjectAnswer));
  const message = pushNotificationObjectParser({ id: 7, raw: { notificationType: 'ProjectChanged' } });
  // All 20 messages arrive before a timer can run, so the debounce merges them. They have no
  // `body` and aren't tracked, which leaves the reload of the job as the one request.
  for (let i = 0; i < 20; i += 1) store.dispatch(handleNotifications(message, true));
  await wait(400);
  expect(asked).toHaveLength(1);
});

test('a chat notification is only dismissed if the app is open', () => {
  handle('UnreadMessagesPushNotification');
  expect(dismiss).toHaveBeenCalledWith('7');
  AppState.currentState = 'background';
  handle('UnreadMessagesPushNotification');
  // Still the single call from the open app: the message in the background added none.
  expect(dismiss).toHaveBeenCalledTimes(1);
});

// The second row logs out after the message has started a request for the profile, so the late
// answer must not reach the emptied store.
test.each([
  ['stored while the cleaner is logged in', [], 'ana@example.com'],
  ['ignored after a log-out', [resetStore()], ''],
])('a confirmed e-mail address from the server is %s', async (_, meanwhile, email) => {
  const store = createStore();
  store.dispatch(updateIsLoggedIn(true));
  store.dispatch(setProfile({ id: 7 } as ContractorAnswer));
  // This address differs from the server's on purpose. If the code took it from the message, the
  // first case would show it.
  const message = { raw: { notificationType: 'EmailConfirmedPushNotification', newEmail: 'last.cleaner@example.com' } };
  store.dispatch(handleNotifications(pushNotificationObjectParser(message), true));
  for (const action of meanwhile) store.dispatch(action);
  // Lets the promise callbacks of the request run before the state is read.
  await new Promise(setImmediate);
  expect(store.getState().contractor.email).toBe(email);
});

test.each([
  ['HomeScreen', true],
  ['SupportScreen', false],
])('a support message received on the %s is unread: %s', (name, isUnread) => {
  setCurrentNavigationState({ routes: [{ name }] });
  // The empty list shows that a support message sets only the flag and adds nothing to the inbox.
  expect(handle('ItercomMessageNotification').notification).toMatchObject({ unreadIntercomMessage: isUnread, notifications: [] });
});

test('a tap is tracked, waits for the home screen and reloads it', () => {
  const { notification } = handle('GhostProject', false, { project_offer_id: 42, body: 'Still free?' });
  expect(notification.navigateActionAfterLogin).toEqual({
    routeName: { stack: 'ProjectsStack', screen: 'ProjectDetailsScreen' },
    routeArguments: { itemId: 42, isGhostProject: true },
  });
  expect(emit.mock.calls).toEqual([['RefreshHomeInfo']]);
  // The text in `body` is what makes this tap reportable; without it no request would be made.
  expect(asked.map(({ body }) => body)).toEqual([
    {
      eventName: 'Contractor Click on Push Notification',
      properties: { notification_body: 'Still free?', notification_type: 'GhostProject' },
    },
  ]);
});

test('a failed load leaves the inbox unchanged', async () => {
  const store = createStore();
  const before = store.getState();
  await store.dispatch(fetchNotifications());
  // Compares the whole state, so a loading flag left on would fail here, too.
  expect(store.getState()).toEqual(before);
});

test("a message received while the inbox loads isn't lost", async () => {
  const page = (...ids: number[]) => ({
    data: { notifications: ids.map((id) => ({ id, data: {} })), currentPage: 1, lastPage: 1, totalUnreadCount: ids.length },
  });
  answerRequests({ 'GET /api/3.0/notifications': page(6) });
  const store = createStore();
  const loading = store.dispatch(fetchNotifications());
  store.dispatch(handleNotifications(pushNotificationObjectParser({ id: 7, raw: { notificationType: 'UpcomingProject' } }), true));
  // The server has both messages by now. The received one has marked the inbox as changed, so the
  // load that began earlier must end with this page instead of overwriting the list with 6 alone.
  answerRequests({ 'GET /api/3.0/notifications': page(7, 6) });
  await loading;
  expect(store.getState().notification.notifications.map(({ id }) => id)).toEqual([7, 6]);
});
