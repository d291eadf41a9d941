/*
 * Checks when a phone's push token is sent to the server and when it must not be. The platform's
 * push module and the server call are mocked, while the session handling in `./pushToken` is real
 * and lives in that module, so it carries over from one test to the next. Each test sets it anew
 * with `registerPushToken`, then drives it through events: a log-out, a return to the app, or a
 * server token from another phone.
 */
import { AppState } from 'react-native';
import { push } from '../platform/push';
import { updatePushToken } from '../services/auth';
import { deviceEvents } from '../utils/deviceEvents';
import { registerPushToken, renewPushToken } from './pushToken';

jest.mock('../platform/push', () => ({
  push: { isAvailable: true, prepareChannel: async () => {}, permission: jest.fn(), requestPermission: jest.fn(), token: jest.fn() },
}));
jest.mock('../services/auth', () => ({ updatePushToken: jest.fn(async () => {}) }));

/**
 * Importing `./pushToken` has already added its listener, so the last recorded call holds it as
 * the second argument. Calling it with 'active' plays a return to the app.
 */
const [, hearOf] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];

beforeEach(() => {
  jest.mocked(push.permission).mockResolvedValue('granted');
  jest.mocked(updatePushToken).mockClear();
});

test.each([
  ['is still registered', () => {}, [['ExponentPushToken[1]']]],
  ['is ignored after a log-out', () => deviceEvents.emit('onLogout'), []],
])("a log-in doesn't wait for the push token; a late token %s", async (_, act, registered) => {
  jest.useFakeTimers();
  let answer = (_: string) => {};
  jest.mocked(push.token).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  // This would hang if the log-in waited for the token, because the promise is resolved only
  // further down.
  await registerPushToken(null);

  // Runs while the token is pending. The log-out replaces the session, so the token that arrives
  // next no longer belongs to the current one.
  act();
  answer('ExponentPushToken[1]');
  await jest.advanceTimersByTimeAsync(0);
  expect(jest.mocked(updatePushToken).mock.calls).toEqual(registered);
});

test('a missing push token is requested again when the cleaner returns to the app', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const comeBack = async () => {
    hearOf?.('active');
    await jest.advanceTimersByTimeAsync(0);
  };
  jest.mocked(push.permission).mockResolvedValue('denied');
  // The reset also drops the calls counted in the earlier test, without which the check for no
  // token request would fail.
  jest.mocked(push.token).mockReset().mockRejectedValueOnce(new Error('No connection')).mockResolvedValue('ExponentPushToken[2]');
  await registerPushToken(null);
  await comeBack();
  expect(push.token).not.toHaveBeenCalled();

  jest.mocked(push.permission).mockResolvedValue('granted');
  // Uses up the rejected token request. The next return gets the token and registers it, and the
  // one after that finds the session registered and sends nothing.
  await comeBack();
  expect(updatePushToken).not.toHaveBeenCalled();
  await comeBack();
  await comeBack();
  expect(jest.mocked(updatePushToken).mock.calls).toEqual([['ExponentPushToken[2]']]);

  // Another phone has registered. After a log-out, this one must not register again.
  for (const serverToken of ['ExponentPushToken[2]', 'ExponentPushToken[3]']) await renewPushToken(serverToken);
  // The first server token equals the registered one, so nothing is sent. The second differs, so
  // this phone sends its own token again, which makes two calls.
  expect(updatePushToken).toHaveBeenCalledTimes(2);
  deviceEvents.emit('onLogout');
  await renewPushToken('ExponentPushToken[3]');
  expect(updatePushToken).toHaveBeenCalledTimes(2);
});
