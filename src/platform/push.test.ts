/*
 * With the notification module mocked, checks which messages `push.dismiss` removes from the
 * drawer, and that `push.onTapped` hands on each tap once. The second test keeps the last tap in a
 * variable, which the mocked clearing function empties, so a repeated subscription finds only what
 * the code left there.
 */
import * as Notifications from 'expo-notifications';
import { push } from './push';

jest.mock('expo-notifications', () => ({
  DEFAULT_ACTION_IDENTIFIER: 'default',
  getPresentedNotificationsAsync: jest.fn(),
  dismissNotificationAsync: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
}));
jest.mock('expo-device', () => ({ isDevice: true }));

const presented = (identifier: string, content: object) => ({ request: { identifier, content } }) as Notifications.Notification;

test('removes messages from the notification drawer by the `id` in their data', async () => {
  // Both the number 7 in "b" and the text "7" in the JSON of "c" become '7' and match. For "d" the
  // parsing throws, and for "e" reading `id` of undefined does, so neither has an id and both
  // stay.
  jest
    .mocked(Notifications.getPresentedNotificationsAsync)
    .mockResolvedValue([
      presented('a', { data: { id: 6 } }),
      presented('b', { data: { id: 7 } }),
      presented('c', { dataString: '{"id":"7"}' }),
      presented('d', { dataString: 'no JSON' }),
      presented('e', {}),
    ]);
  // Must return a promise, because `dismiss` calls `catch` on the result.
  jest.mocked(Notifications.dismissNotificationAsync).mockResolvedValue();
  await push.dismiss('7');
  expect(jest.mocked(Notifications.dismissNotificationAsync).mock.calls).toEqual([['b'], ['c']]);
});

test('reports each tap only once, even if the screens are recreated', () => {
  // Android keeps the last tap until the app clears it.
  let last: Notifications.NotificationResponse | null = null;
  let hear = (_response: Notifications.NotificationResponse) => {};
  jest.mocked(Notifications.getLastNotificationResponse).mockImplementation(() => last);
  jest.mocked(Notifications.clearLastNotificationResponse).mockImplementation(() => {
    last = null;
  });
  jest.mocked(Notifications.addNotificationResponseReceivedListener).mockImplementation((listener) => {
    hear = listener;
    return { remove: () => {} };
  });
  const tap = (id: number) => {
    last = { actionIdentifier: 'default', notification: presented('a', { data: { id } }) };
    return last;
  };

  const listener = jest.fn();
  tap(1);
  const stop = push.onTapped(listener);
  // The argument is evaluated first, so tap 2 is stored as the last tap before the listener hears
  // it and clears it. Otherwise the second `onTapped` below would report it again.
  hear(tap(2));
  stop();
  push.onTapped(listener);
  expect(listener.mock.calls).toEqual([[{ id: 1 }], [{ id: 2 }]]);
});
