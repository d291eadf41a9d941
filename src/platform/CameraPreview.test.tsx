/*
 * Checks that `takePicture` waits for the camera's ready event and rejects if it does not come in
 * time. A fake `CameraView` hands its ready callback to the test, and fake timers make the long
 * wait instant.
 */
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { type CameraHandle, CameraPreview } from './CameraPreview';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
let mockOpen = () => {};
jest.mock('expo-camera', () => ({
  CameraView: ({ ref, onCameraReady }: { ref: { current: object }; onCameraReady: () => void }) => {
    ref.current = { takePictureAsync: async () => ({ uri: 'a', width: 1, height: 1 }) };
    mockOpen = onCameraReady;
    return null;
  },
}));

test('taking a picture waits for the camera to open, but fails after a while', async () => {
  jest.useFakeTimers();
  const camera = createRef<CameraHandle>();
  render(<CameraPreview ref={camera} side="back" mode="picture" isFlashOn={false} zoom={0} />);

  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when it happens.
  const first = expect(camera.current?.takePicture()).rejects.toThrow('does not open');
  await act(() => jest.advanceTimersByTimeAsync(11_000));
  await first;

  // The same camera is used again: a wait that ran out must not spoil a later one, which succeeds
  // once the camera opens.
  const second = camera.current?.takePicture();
  act(() => mockOpen());
  await expect(second).resolves.toMatchObject({ uri: 'a' });
});
