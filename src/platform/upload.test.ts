/*
 * Checks when `upload` tries again after a failure and when it gives up. The file system, the
 * connection type and the app's state are faked, so each test decides whether the app was away or
 * offline while the file was being sent. The number of calls to `mockUpload` shows the attempts.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { upload } from './upload';

const mockUpload = jest.fn();
jest.mock('expo-file-system', () => ({ File: jest.fn(() => ({ exists: true, upload: mockUpload })), UploadType: {} }));

let mockConnection = 'wifi';
jest.mock('./network', () => ({ connectionType: async () => mockConnection }));

const request = { uri: 'file:/a.jpg', fieldName: 'file', mimeType: 'image/jpeg', headers: {}, parameters: {} };

test('restarts an upload that failed in the background, but not if the app was active', async () => {
  // Holds the listeners that are still subscribed, to show at the end that every attempt removed
  // its own.
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener as never);
    return { remove: () => listeners.delete(listener as never) } as never;
  });
  const change = (state: AppStateStatus) => {
    AppState.currentState = state;
    for (const listener of [...listeners]) listener(state);
  };
  change('active');
  // The app leaves during the transfer, so `upload` remembers that it was away and waits instead
  // of failing.
  mockUpload.mockImplementationOnce(async () => {
    change('background');
    throw new Error('Socket closed');
  });
  const sending = upload('/new', request);
  // Lets the failure be handled first. No second attempt may follow while the app is in the
  // background.
  await new Promise((resolve) => setImmediate(resolve));
  expect(mockUpload).toHaveBeenCalledTimes(1);
  mockUpload.mockResolvedValueOnce({ status: 201 });
  change('active');
  expect(await sending).toEqual({ status: 201 });

  mockUpload.mockRejectedValueOnce(new Error('Connection reset'));
  await expect(upload('/new', request)).rejects.toThrow('Network request failed');
  // Two attempts for the first upload and one for the second, which failed while active and
  // online.
  expect(mockUpload).toHaveBeenCalledTimes(3);
  expect(listeners.size).toBe(0);
});

test('restarts an upload that failed offline once the device is online', async () => {
  jest.useFakeTimers();
  mockConnection = 'none';
  mockUpload.mockReset().mockRejectedValueOnce(new Error('Unable to resolve host')).mockResolvedValueOnce({ status: 201 });
  const sending = upload('/new', request);
  // The connection is checked again every second, and none of these checks may start an upload.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(mockUpload).toHaveBeenCalledTimes(1);
  mockConnection = 'cellular';
  // One more pause is enough to notice the new connection.
  await jest.advanceTimersByTimeAsync(1000);
  expect(await sending).toEqual({ status: 201 });
  jest.useRealTimers();
});
