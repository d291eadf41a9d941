/*
 * Checks how browser permissions are derived from the status query, the location lookup and the
 * opening of the camera. Each test replaces `navigator` with just the parts that its browser would
 * offer.
 */
import { requestForegroundPermissionsAsync } from 'expo-location';
import { permissions } from './permissions.web';

// This lookup never ends, so in the first test only `onchange` can settle the request.
jest.mock('expo-location', () => ({ requestForegroundPermissionsAsync: jest.fn(() => new Promise(() => {})) }));
jest.mock('./push', () => ({ push: {} }));

test('the location permission is known before the browser has found the location', async () => {
  const permission = { state: 'prompt', onchange: () => {} };
  Object.defineProperty(globalThis, 'navigator', { value: { permissions: { query: async () => permission } }, configurable: true });

  const answer = permissions.location.request();
  // Lets `request` get past its query and set `onchange`; called earlier, the handler below would
  // still be the empty one.
  await new Promise(process.nextTick);
  expect(requestForegroundPermissionsAsync).toHaveBeenCalled();
  permission.state = 'granted';
  permission.onchange();
  await expect(answer).resolves.toBe('granted');
});

test('the location counts as permitted if the browser only asks when it is looked up', async () => {
  // Without `permissions` in `navigator`, the status is given without asking expo-location.
  Object.defineProperty(globalThis, 'navigator', { value: {}, configurable: true });
  await expect(permissions.location.status()).resolves.toBe('granted');
});

test.each([
  ['denied if the browser doesn’t support the query', async () => Promise.reject(new TypeError('no camera')), 'denied'],
  ['undetermined if the cleaner dismisses the question', async () => ({ state: 'prompt' }), 'undetermined'],
])('the camera permission is %s', async (_, query, status) => {
  // Both cases refuse the camera with the same error, so only the query tells them apart: a failed
  // one means "denied", the state "prompt" means "undetermined".
  const getUserMedia = async () => Promise.reject(new DOMException('no', 'NotAllowedError'));
  Object.defineProperty(globalThis, 'navigator', { value: { permissions: { query }, mediaDevices: { getUserMedia } }, configurable: true });
  await expect(permissions.camera.request()).resolves.toBe(status);
});
