import * as Notifications from 'expo-notifications';
import { push } from './push';

jest.mock('expo-notifications', () => ({ getPresentedNotificationsAsync: jest.fn(), dismissNotificationAsync: jest.fn() }));
jest.mock('expo-device', () => ({ isDevice: true }));

const presented = (identifier: string, content: object) => ({ request: { identifier, content } }) as Notifications.Notification;

test('a message leaves the tray by the identifier that the phone has given it', async () => {
  jest
    .mocked(Notifications.getPresentedNotificationsAsync)
    .mockResolvedValue([
      presented('a', { data: { id: 6 } }),
      presented('b', { data: { id: 7 } }),
      presented('c', { dataString: '{"id":"7"}' }),
      presented('d', { dataString: 'no JSON' }),
      presented('e', {}),
    ]);
  jest.mocked(Notifications.dismissNotificationAsync).mockResolvedValue();
  await push.dismiss('7');
  expect(jest.mocked(Notifications.dismissNotificationAsync).mock.calls).toEqual([['b'], ['c']]);
});
