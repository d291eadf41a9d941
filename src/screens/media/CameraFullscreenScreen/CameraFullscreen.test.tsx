import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle as mockUseHandle } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import type { CameraPreviewProps, TakenPicture } from '../../../platform/CameraPreview';
import { saveToAlbum } from '../../../platform/mediaLibrary';
import { setProfile } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import type { ContractorAnswer } from '../../../services/contractor';
import { navigationRef } from '../../../utils/navigation';
import { registerSnackbar } from '../../../utils/snackbar';
import { CameraFullscreen } from '.';

let mockProps: CameraPreviewProps;
const mockCamera = { takePicture: jest.fn(), record: jest.fn(), stopRecording: jest.fn() };
jest.mock('../../../platform/CameraPreview', () => ({
  CameraPreview: (props: CameraPreviewProps) => {
    mockProps = props;
    mockUseHandle(props.ref, () => mockCamera);
    return null;
  },
}));
jest.mock('../../../platform/permissions', () => ({ permissions: { photoLibrary: { request: async () => 'granted' } } }));
jest.mock('../../../platform/mediaLibrary', () => ({ saveToAlbum: jest.fn() }));
jest.mock('../../../platform/videoEditor', () => ({ compressVideo: async () => 'small' }));
jest.mock('../../../utils/media/processImage', () => ({
  ...jest.requireActual('../../../utils/media/processImage'),
  processImage: jest.fn(async (photo) => photo),
}));

const told = jest.fn();
registerSnackbar(told);

const Stack = createStackNavigator();
const caller = { postProcessImage: jest.fn(), postProcessVideo: jest.fn(), setShowZelmoCamera: jest.fn(), shouldLaunchCamera: jest.fn() };

function open(params: object = caller) {
  const store = createStore();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'First' }, { name: 'Job' }, { name: 'Camera', params }] }}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="First">{() => <Text>first</Text>}</Stack.Screen>
          <Stack.Screen name="Job">{() => <Text>job</Text>}</Stack.Screen>
          <Stack.Screen name="Camera">{({ route }) => <CameraFullscreen route={route as never} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return store;
}

const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByTestId(`camera-${name}-button`));
  });
const shown = () => navigationRef.getCurrentRoute()?.name;

/** Keeps the camera busy. Returns a function that delivers the picture. */
function takeSlowly() {
  let arrive = (_: TakenPicture) => {};
  mockCamera.takePicture.mockReturnValueOnce(
    new Promise<TakenPicture>((resolve) => {
      arrive = resolve;
    }),
  );
  return () => act(async () => arrive({ uri: 'a', width: 1, height: 1 }));
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
});

const expectClosed = () => {
  expect(shown()).toBe('Job');
  expect(caller.setShowZelmoCamera).toHaveBeenCalledWith(false);
  expect(caller.shouldLaunchCamera).toHaveBeenCalledWith(false);
};

test('passes on a photo with its date, and closes', async () => {
  open();
  mockCamera.takePicture.mockRejectedValueOnce(new Error('not ready'));
  await press('shutter');
  expect(shown()).toBe('Camera');
  expect(told).toHaveBeenCalledWith(expect.objectContaining({ message: 'Failed to upload image. Please try again.' }));

  mockCamera.takePicture.mockResolvedValueOnce({ uri: 'a', width: 1, height: 1 });
  await press('shutter');
  const date = expect.stringMatching(/^\d{4}:\d\d:\d\d \d\d:\d\d:\d\d$/);
  expect(caller.postProcessImage).toHaveBeenCalledWith({
    uri: 'a',
    width: 1,
    height: 1,
    exif: { DateTimeOriginal: date },
    isFromCamera: true,
  });
  expectClosed();
});

test('drops a photo that is ready after "Cancel", and closes only one screen', async () => {
  open();
  const arrive = takeSlowly();
  await press('shutter');
  await press('cancel');
  await arrive();
  expect(caller.postProcessImage).not.toHaveBeenCalled();
  expectClosed();
});

test('passes on a photo that is ready after a press on the back button', async () => {
  open();
  const arrive = takeSlowly();
  await press('shutter');
  act(() => navigationRef.goBack());
  await arrive();
  expect(caller.postProcessImage).toHaveBeenCalledTimes(1);
  expectClosed();
});

test('saves a photo that is ready after a log-out to the library instead of passing it on', async () => {
  const store = open();
  const arrive = takeSlowly();
  await press('shutter');
  act(() => navigationRef.goBack());
  store.dispatch(setProfile({ id: 8 } as ContractorAnswer));
  await arrive();
  expect(caller.postProcessImage).not.toHaveBeenCalled();
  expect(saveToAlbum).toHaveBeenCalledWith('a', expect.any(String));
});

test('shows the recording time, and passes on the video at the end', async () => {
  jest.useFakeTimers();
  open();
  let end = (_: { uri: string }) => {};
  mockCamera.record.mockReturnValueOnce(
    new Promise((resolve) => {
      end = resolve;
    }),
  );
  await press('video-mode');
  await press('shutter');
  act(() => {
    jest.advanceTimersByTime(65_000);
  });
  expect(screen.getByTestId('camera-recording-time')).toHaveTextContent('01:04');
  await press('shutter');
  await press('shutter');
  expect(mockCamera.stopRecording).toHaveBeenCalledTimes(2);
  expect(mockCamera.record).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
  await act(async () => end({ uri: 'large' }));
  expect(caller.postProcessVideo).toHaveBeenCalledWith({ uri: 'small', isFromCamera: true });
  expectClosed();
});

test('zooms further with each press, and keeps the flash setting when the camera is switched', async () => {
  open({ postProcessImage: caller.postProcessImage });
  expect(screen.queryByTestId('camera-video-mode-button')).toBeNull();
  for (const name of ['zoom-in', 'zoom-in', 'zoom-in', 'flash', 'side']) await press(name);
  expect(mockProps).toMatchObject({ zoom: 0.3, isFlashOn: true, side: 'front' });
  expect(screen.queryByTestId('camera-flash-button')).toBeNull();
  for (const name of ['zoom-out', 'side']) await press(name);
  expect(mockProps).toMatchObject({ zoom: 0, isFlashOn: true, side: 'back' });
});
