import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { type PickedFile, pickMedia } from '../../platform/files';
import { permissions } from '../../platform/permissions';
import { navigate } from '../../utils/navigation';
import { PhotoUpload, type PhotoUploadProps } from '.';

const mockExplain = jest.fn();
jest.mock('../../hooks/useMediaPermissionsModal', () => ({
  useMediaPermissionsModal: () => ({ openCameraPermissionsModal: mockExplain, openMediaLibraryPermissionsModal: mockExplain }),
}));
jest.mock('../../platform/files', () => ({ pickMedia: jest.fn() }));
jest.mock('../../platform/permissions', () => ({
  permissions: { camera: { request: jest.fn() }, microphone: { request: jest.fn() }, photoLibrary: { request: jest.fn() } },
}));
jest.mock('../../platform/videoEditor', () => ({ compressVideo: async (uri: string) => `small ${uri}` }));
jest.mock('../../utils/navigation', () => ({ navigate: jest.fn() }));
jest.mock('../../utils/media/processImage', () => ({
  ...jest.requireActual('../../utils/media/processImage'),
  processImages: async (photos: PickedFile[]) => photos,
}));

const onAddImage = jest.fn();
const onAddVideo = jest.fn();

async function choose(source: 'library' | 'camera', props: Partial<PhotoUploadProps> = {}) {
  render(
    <PhotoUpload onAddImage={onAddImage} {...props}>
      {(open) => <Text onPress={open}>Add</Text>}
    </PhotoUpload>,
  );
  fireEvent.press(screen.getByText('Add'));
  await act(async () => fireEvent.press(screen.getByTestId(`photo-upload-${source}`)));
}

beforeEach(() => {
  jest.clearAllMocks();
  for (const { request } of [permissions.camera, permissions.microphone, permissions.photoLibrary])
    jest.mocked(request).mockResolvedValue('granted');
});

test('needs the microphone permission only for videos', async () => {
  jest.mocked(permissions.microphone.request).mockResolvedValue('denied');
  await choose('camera');
  expect(navigate).toHaveBeenCalledWith('CameraFullscreenScreen', { postProcessImage: onAddImage, postProcessVideo: undefined });

  await choose('camera', { onAddVideo });
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(mockExplain).toHaveBeenCalledWith({ shouldCheckRecordAudioPermission: true });
});

test('opens the photo library only if the permission is granted', async () => {
  await choose('library', { routeKey: 'a-1', selectorParams: { maxAmountOfPictures: 1 } });
  expect(navigate).toHaveBeenCalledWith('MultipleImageSelectorScreen', {
    previousRouteKey: 'a-1',
    onAddImage,
    maxAmountOfPictures: 1,
  });

  jest.mocked(permissions.photoLibrary.request).mockResolvedValue('denied');
  await choose('library');
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(mockExplain).toHaveBeenCalled();
});

test('adds photos and videos from the native gallery, but no other files', async () => {
  const file = (uri: string, mimeType: string) => ({ uri, mimeType }) as PickedFile;
  const [one, two, film, paper] = [file('1', 'image/png'), file('2', 'image/jpeg'), file('3', 'video/mp4'), file('4', 'text/plain')];
  jest.mocked(pickMedia).mockResolvedValue([film, one, paper, two] as PickedFile[]);
  await choose('library', { openNativeGallery: true, onAddVideo });
  expect(onAddImage.mock.calls).toEqual([[one], [two]]);
  expect(onAddVideo.mock.calls).toEqual([[{ ...film, uri: 'small 3' }]]);
});
