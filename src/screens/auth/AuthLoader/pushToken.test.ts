import { push } from '../../../platform/push';
import { updatePushToken } from '../../../services/auth';
import { registerPushToken } from './pushToken';

jest.mock('../../../platform/push', () => ({
  push: { isAvailable: true, prepareChannel: async () => {}, permission: async () => 'granted', token: jest.fn() },
}));
jest.mock('../../../services/auth', () => ({ updatePushToken: jest.fn(async () => {}) }));

test('a log-in doesn’t wait for ever for the push service, whose late answer still counts', async () => {
  jest.useFakeTimers();
  let answer = (_: string) => {};
  jest.mocked(push.token).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const goOn = jest.fn();
  registerPushToken(null).then(goOn);
  await jest.advanceTimersByTimeAsync(4000);
  expect(goOn).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(goOn).toHaveBeenCalled();

  answer('ExponentPushToken[1]');
  await jest.advanceTimersByTimeAsync(0);
  expect(updatePushToken).toHaveBeenCalledWith('ExponentPushToken[1]');
});
