import { requestForegroundPermissionsAsync } from 'expo-location';
import { permissions } from './permissions.web';

jest.mock('expo-location', () => ({ requestForegroundPermissionsAsync: jest.fn(() => new Promise(() => {})) }));
jest.mock('./push', () => ({ push: {} }));

test('who allows the location has answered before the browser has found it', async () => {
  const permission = { state: 'prompt', onchange: () => {} };
  Object.defineProperty(globalThis, 'navigator', { value: { permissions: { query: async () => permission } }, configurable: true });

  const answer = permissions.location.request();
  await new Promise(process.nextTick);
  expect(requestForegroundPermissionsAsync).toHaveBeenCalled();
  permission.state = 'granted';
  permission.onchange();
  await expect(answer).resolves.toBe('granted');
});

test.each([
  ['refuses the camera in a browser that can’t tell of it', async () => Promise.reject(new TypeError('no camera')), 'denied'],
  ['leaves the question open', async () => ({ state: 'prompt' }), 'undetermined'],
])('who %s', async (_, query, status) => {
  const getUserMedia = async () => Promise.reject(new DOMException('no', 'NotAllowedError'));
  Object.defineProperty(globalThis, 'navigator', { value: { permissions: { query }, mediaDevices: { getUserMedia } }, configurable: true });
  await expect(permissions.camera.request()).resolves.toBe(status);
});
