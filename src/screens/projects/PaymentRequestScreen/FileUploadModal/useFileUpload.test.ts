import { act, renderHook } from '@testing-library/react-native';
import { captureMedia, type PickedFile, pickDocuments, pickMedia } from '../../../../platform/files';
import { permissions } from '../../../../platform/permissions';
import { registerSnackbar } from '../../../../utils/snackbar';
import { useFileUpload } from './useFileUpload';

jest.mock('../../../../platform/files', () => ({ captureMedia: jest.fn(), pickDocuments: jest.fn(), pickMedia: jest.fn() }));
jest.mock('../../../../platform/permissions', () => ({
  permissions: { cameraApp: { request: jest.fn() }, photoLibrary: { request: jest.fn() } },
}));
jest.mock('../../../../platform/network', () => ({ connectionType: async () => 'wifi' }));
jest.mock('../../../../platform/photoEditor', () => ({
  renderPhoto: async (uri: string) => {
    if (uri.includes('broken')) throw new Error('No picture');
    return { uri: `small ${uri}`, width: 1, height: 1 };
  },
}));

const onAddFiles = jest.fn();
const told = jest.fn();
registerSnackbar(told);

const picked = (uri: string, mimeType = 'image/png') => ({ uri, mimeType }) as PickedFile;
const open = () => renderHook(() => useFileUpload({ allowsMultipleSelection: true, onAddFiles })).result;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  for (const { request } of [permissions.cameraApp, permissions.photoLibrary]) jest.mocked(request).mockResolvedValue('granted');
});

test.each<[string, PickedFile[], string[] | undefined, number]>([
  ["a broken photo doesn't stop the others", [picked('a'), picked('broken'), picked('c')], ['small a', 'small c'], 1],
  ['a broken photo alone adds nothing', [picked('broken')], undefined, 1],
  ['a choice without photos is passed on as an empty list', [picked('a', 'video/mp4')], [], 0],
  ['a cancelled choice adds nothing', [], undefined, 0],
])('%s', async (_, chosen, added, messages) => {
  jest.mocked(pickMedia).mockResolvedValue(chosen);
  const upload = open();
  await act(() => upload.current.launchLibrary());
  expect(onAddFiles.mock.calls.map(([files]) => files.map(({ uri }: PickedFile) => uri))).toEqual(added ? [added] : []);
  expect(told).toHaveBeenCalledTimes(messages);
  expect(upload.current.isLoading).toBe(false);
});

test('photos from the camera are marked with isFromCamera', async () => {
  jest.mocked(captureMedia).mockResolvedValue([picked('a')]);
  const upload = open();
  await act(() => upload.current.launchCamera());
  expect(onAddFiles).toHaveBeenCalledWith([expect.objectContaining({ isFromCamera: true })]);
});

test('a denied permission opens a dialog, and a failed picker shows an error', async () => {
  jest.mocked(permissions.cameraApp.request).mockResolvedValue('denied');
  jest.mocked(pickDocuments).mockRejectedValue(new Error('No picker'));
  const upload = open();
  await act(() => upload.current.launchCamera());
  expect(upload.current.showPermissionModal).toBe('CAMERA');
  await act(() => upload.current.launchDocumentsLibrary());
  expect(upload.current.isLoading).toBe(false);
  expect(told).toHaveBeenCalledWith(expect.objectContaining({ message: expect.stringMatching(/^Something went wrong/) }));
});
