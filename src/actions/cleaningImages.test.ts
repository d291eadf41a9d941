/*
 * Runs the photo actions against a real store, with the device modules mocked and requests
 * answered from a table. The first test is one long story: each step starts from the photos the
 * previous one left, so the order of its steps matters. The second covers the quiet reload after
 * an upload whose response was lost.
 */
import { saveToAlbum } from '../platform/mediaLibrary';
import { noAnswer } from '../platform/noAnswer';
import { upload } from '../platform/upload';
import { setImages } from '../reducers/cleaningImages';
import { setProject } from '../reducers/project';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import type { ProjectAnswer } from '../services/projects';
import { addImageToList, addVideoTolist, deleteMultipleMediasFromAssignment, fetchImages } from './cleaningImages';

// Jest hoists these calls above the imports, so the actions get the mocks when they load.
jest.mock('../platform/mediaLibrary', () => ({ saveToAlbum: jest.fn() }));
jest.mock('../platform/permissions', () => ({ permissions: { photoLibrary: { request: async () => 'granted' } } }));
jest.mock('../platform/upload', () => ({ upload: jest.fn() }));
jest.mock('../platform/videoEditor', () => ({ videoThumbnail: async () => ({ uri: 'still' }) }));

const stored = (id: number) => ({ id, url: `/${id}.jpg` });
const photo = { uri: 'file:a.jpg', width: 1, height: 1, date: null, isFromCamera: true };
/**
 * An upload's answer carries its body as text, with the stored files under `data.items`. An empty
 * list makes the upload fail as an invalid response.
 */
const answer = (items: unknown[]) => ({ status: 200, headers: {}, body: JSON.stringify({ data: { items } }) });

test("a job's photos stay correct through uploads, failures and deletions", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const list = 'GET /api/3.0/contractors/assignments/1/medias';
  answerRequests({ [list]: { data: [stored(1)] } });
  const store = createStore();
  // Lists stored photos by id, followed by unfinished uploads of assignment 1 by uri, so one
  // comparison covers both.
  const shown = () => {
    const { images, imagesStillUploading } = store.getState().cleaningImages;
    return [...images.map(({ id }) => id), ...(imagesStillUploading[1] ?? []).map(({ uri }) => uri)];
  };
  // The assignment must be open first, because `fetchImages` drops a response for one that isn't.
  store.dispatch(setProject({ id: 1, isAssignment: true, projectId: 3 } as ProjectAnswer));
  await store.dispatch(fetchImages(1));

  // The first upload stores photo 2. Later ones get an empty list and fail, until another answer
  // is set below.
  jest
    .mocked(upload)
    .mockResolvedValueOnce(answer([stored(2)]))
    .mockResolvedValue(answer([]));
  const adding = store.dispatch(addImageToList(1, photo));
  // Checked before the upload is awaited: the photo has to be visible at once.
  expect(shown()).toEqual([1, photo.uri]);
  await adding;
  expect(shown()).toEqual([1, 2]);

  await expect(store.dispatch(addImageToList(1, photo))).rejects.toThrow('Invalid server response format');
  // This upload fails like the one above, but `addVideoTolist` logs the error and resolves.
  await store.dispatch(addVideoTolist(1, { uri: 'file:a.mp4', isFromCamera: true }));
  expect(jest.mocked(saveToAlbum).mock.calls.map(([uri]) => uri)).toEqual([photo.uri, 'file:a.mp4']);
  expect(shown()).toEqual([1, 2]);

  // The server deletes photo 1, but the response is lost. The request for photo 2 doesn't reach the server.
  answerRequests({ [list]: { data: [stored(2)] }, 'POST /api/3.0/contractors/assignments/images/bulk-delete': 'no connection' });
  // Resolves although the request failed, because the reloaded list no longer has photo 1. Photo 2
  // is still listed, so its deletion rejects and it stays visible.
  await store.dispatch(deleteMultipleMediasFromAssignment([1]));
  await expect(store.dispatch(deleteMultipleMediasFromAssignment([2]))).rejects.toThrow('Network Error');
  expect(shown()).toEqual([2]);

  // Next case: photo 3 is uploaded while a list with only photo 1 loads.
  answerRequests({ [list]: { data: [stored(1)] } });
  jest.mocked(upload).mockResolvedValue(answer([stored(3)]));
  const loading = store.dispatch(fetchImages(1));
  await store.dispatch(addImageToList(1, photo));
  await loading;
  // The load began with photo 2 shown and returns only photo 1. Photo 3 is in neither list, so it
  // counts as newly arrived and is kept, while photo 2 is dropped.
  expect(shown()).toEqual([1, 3]);
});

test('after a lost response, the photos reload without a loading indicator', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  answerRequests({ 'GET /api/3.0/contractors/assignments/1/medias': { data: [stored(1), stored(2)] } });
  const store = createStore();
  store.dispatch(setProject({ id: 1, isAssignment: true, projectId: 3 } as ProjectAnswer));
  store.dispatch(setImages([stored(1)], 1));
  const wasLoading: boolean[] = [];
  // Records the flag after each store update, so even a brief indicator would be noticed.
  store.subscribe(() => wasLoading.push(store.getState().cleaningImages.loading));
  jest.mocked(upload).mockRejectedValueOnce(new Error(noAnswer));
  await expect(store.dispatch(addImageToList(1, photo))).rejects.toThrow(noAnswer);
  // The upload still rejects, but photo 2, which only the server knew of, is now shown.
  expect(store.getState().cleaningImages.images).toEqual([stored(1), stored(2)]);
  expect(wasLoading).not.toContain(true);
});
