/*
 * Checks the download queue through its hook, with permission, download and album replaced by
 * mocks. By default, permission is granted and each download yields a file path made from the
 * requested name. The tests add pictures, let the queue run dry inside `act`, and then look at
 * what is left in it and what counts as saved.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useImageDownload } from '../hooks/useImageDownload';
import { downloads } from '../platform/downloads';
import { saveToAlbum } from '../platform/mediaLibrary';
import { permissions } from '../platform/permissions';
import { ImageDownloadProvider } from './ImageDownloadProvider';

jest.mock('../platform/permissions', () => ({ permissions: { photoLibrary: { request: jest.fn() } } }));
jest.mock('../platform/downloads', () => ({ downloads: { fetch: jest.fn(), remove: jest.fn() } }));
jest.mock('../platform/mediaLibrary', () => ({ saveToAlbum: jest.fn() }));
jest.spyOn(console, 'error').mockImplementation();

const download = jest.mocked(downloads.fetch);
const request = jest.mocked(permissions.photoLibrary.request);
/**
 * The query after the file name is there on purpose: the saved name must end in `kitchen.jpg`,
 * without `?size=big`.
 */
const picture = (name: string) => ({ url: `https://pictures.example/7/${name}.jpg?size=big`, projectId: 7 });
const [dead, kitchen] = [picture('dead'), picture('kitchen')];

beforeEach(() => {
  request.mockResolvedValue('granted');
  download.mockImplementation(async (_, name) => `file:///${name}`);
});

test("a failed download doesn't block others, and is retried when a picture is added", async () => {
  const { result } = renderHook(useImageDownload, { wrapper: ImageDownloadProvider });
  // Only the first download fails. The queue keeps its order, so that is `dead`, and `kitchen`
  // then succeeds.
  download.mockRejectedValueOnce(new Error('404'));
  await act(async () => expect(await result.current?.addToBuffer([dead, kitchen])).toBe(true));

  expect(result.current).toMatchObject({ imageBuffer: [dead], recentlyDownloadedCount: 1, isDownloadInProgress: false });
  expect(result.current?.hasImageBeenDownloadedRecently(kitchen)).toBe(true);
  // The same address in another project doesn't count as downloaded.
  expect(result.current?.hasImageBeenDownloadedRecently({ ...kitchen, projectId: 8 })).toBe(false);
  expect(saveToAlbum).toHaveBeenCalledWith(expect.stringMatching(/^file:\/\/\/\d+_kitchen\.jpg$/), 'Zelmo Images');

  // `dead` is still in the queue. Adding it again must not queue it twice, only allow another try,
  // so the queue ends empty with two pictures saved.
  await act(async () => expect(await result.current?.addToBuffer(dead)).toBe(true));
  expect(result.current).toMatchObject({ imageBuffer: [], recentlyDownloadedCount: 2 });
});

test('without permission, nothing is queued', async () => {
  request.mockResolvedValue('denied');
  const { result } = renderHook(useImageDownload, { wrapper: ImageDownloadProvider });
  await act(async () => expect(await result.current?.addToBuffer(kitchen)).toBe(false));
  expect(result.current?.imageBuffer).toEqual([]);
});
