/*
 * Checks that a photo or video is sent exactly as often as needed when the app ends, the session
 * expires or there is no connection. The real actions run against a fake `upload` whose promise a
 * test holds open, so that a log-out or a second `sendUnsentMedia` can happen while the file is on
 * its way. The list of unsent media in the storage is the shared state: tests read it to see what
 * is kept for a retry, and write it to imitate an earlier run of the app.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { noAnswer } from '../platform/noAnswer';
import { storage } from '../platform/storage';
import { upload } from '../platform/upload';
import { setProject } from '../reducers/project';
import { createStore } from '../reducers/store';
import type { ProjectAnswer } from '../services/projects';
import { deviceEvents } from '../utils/deviceEvents';
import { addImageToChecklistItem } from './checklist';
import { addImageToList, addVideoTolist } from './cleaningImages';
import { sendUnsentMedia } from './unsentMedia';

jest.mock('../platform/mediaLibrary', () => ({ saveToAlbum: jest.fn() }));
jest.mock('../platform/permissions', () => ({ permissions: {} }));
jest.mock('../platform/upload', () => ({ upload: jest.fn() }));
jest.mock('../platform/videoEditor', () => ({ videoThumbnail: async () => ({ uri: 'still' }) }));

const key = 'brindlecove_cleaner:unsent_media';
const photo = { uri: 'file:a.jpg', width: 3, height: 4, date: '2026-01-02 03:04:05', isFromCamera: true };
const stored = { id: 70, url: '/70.jpg' };
/**
 * The stored item is given under two names, so one answer can serve the checklist upload as well
 * as the upload to the list.
 */
const answer = { status: 200, headers: {}, body: JSON.stringify({ data: { storedMediasUrl: [stored], items: [stored] } }) };
const settle = () => new Promise((resolve) => setImmediate(resolve));

test('an upload interrupted by the end of the app is sent once at the next start', async () => {
  const store = createStore();
  store.dispatch(setProject({ id: 1, projectId: 3, isAssignment: true } as ProjectAnswer));
  let arrive = () => {};
  const slow = new Promise<typeof answer>((resolve) => {
    arrive = () => resolve(answer);
  });
  jest.mocked(upload).mockReturnValue(slow);
  const sending = [
    store.dispatch(addImageToChecklistItem(3, { id: 7, image_required: 1 }, photo)),
    store.dispatch(addVideoTolist(1, { uri: 'file:b.mp4' })),
  ];
  await settle();
  // This is the list as it stands while both uploads are under way. Writing it back later imitates
  // an app that ended at this moment.
  const remembered = (await storage.getItem(key)) ?? '';

  // Android recreates the screens, but the app is still uploading.
  await store.dispatch(sendUnsentMedia());
  expect(upload).toHaveBeenCalledTimes(2);
  arrive();
  await Promise.all(sending);
  await settle();
  expect(await storage.getItem(key)).toBe('[]');

  await storage.setItem(key, remembered);
  // `mockClear` forgets the calls but keeps the return value. That promise has already resolved,
  // so the repeated uploads are answered at once.
  jest.mocked(upload).mockClear();
  await createStore().dispatch(sendUnsentMedia());
  await settle();
  // Only the path after '/assignments', the file and the parameter values are compared. The video
  // was added without a date, so its last value is ''.
  const sent = jest
    .mocked(upload)
    .mock.calls.map(([url, { uri, parameters }]) => [url.split('/assignments')[1], uri, ...Object.values(parameters)]);
  expect(sent).toEqual([
    ['/project/3/checklistItem/7/add-media', photo.uri, photo.date],
    ['/1/media/new', 'file:b.mp4', ''],
  ]);
  await settle();
  expect(await storage.getItem(key)).toBe('[]');
});

/**
 * This status is never returned. It makes the fake upload throw the `noAnswer` error instead.
 */
const NO_ANSWER = 0;

// The last number is the length of the stored list afterwards. After a 401 the photo can succeed
// with a new session, so it stays. A 413 means that the file is too large, which another attempt
// wouldn't change, so it goes even after a log-out.
test.each<[number, 'now' | 'after a log-out' | 'at the next start', number]>([
  [401, 'now', 1],
  // The cleaner sees a message, and takes another photo.
  [NO_ANSWER, 'now', 0],
  [NO_ANSWER, 'after a log-out', 1],
  [NO_ANSWER, 'at the next start', 1],
  [413, 'after a log-out', 0],
])('when status %d arrives %s, photos kept for a retry: %d', async (status, when, left) => {
  jest.spyOn(console, 'error').mockImplementation();
  const store = createStore();
  const file = { ...photo, uri: `file:${status} ${when}.jpg` };
  let end = () => {};
  const ended = new Promise<void>((resolve) => {
    end = resolve;
  });
  jest.mocked(upload).mockImplementation(async () => {
    await ended;
    if (status === NO_ANSWER) throw new Error(noAnswer);
    return { status, headers: {}, body: '' };
  });
  if (when === 'at the next start') {
    // The entry needs the id of the cleaner in the store, because entries of other cleaners aren't
    // sent.
    const { id: contractorId } = store.getState().contractor;
    await storage.setItem(key, JSON.stringify([{ contractorId, to: { assignmentId: 1 }, isVideo: false, file }]));
    await store.dispatch(sendUnsentMedia());
  } else store.dispatch(addImageToList(1, file)).catch(() => {});
  // The upload hangs until `end` is called, so the dispatch above isn't awaited, and
  // `sendUnsentMedia` has to return before its uploads finish.
  await settle();
  if (when === 'after a log-out') deviceEvents.emit('onLogout');
  end();
  await settle();
  expect(JSON.parse((await storage.getItem(key)) ?? '')).toHaveLength(left);
  // The storage outlives a single case, so the next one must start with an empty list.
  await storage.setItem(key, '[]');
});

test('a photo refused with the old session is sent again after a new log-in', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  let end = () => {};
  const refused = new Promise<typeof answer>((resolve) => {
    end = () => resolve({ ...answer, status: 401 });
  });
  // The first upload gets the 401 and the repeated one succeeds.
  jest.mocked(upload).mockReset().mockReturnValueOnce(refused).mockResolvedValue(answer);
  createStore().dispatch(addImageToList(1, { ...photo, uri: 'file:c.jpg' }));
  deviceEvents.emit('onLogout');
  const { dispatch } = createStore();
  const stop = deviceEvents.on('MediaLeftUnsent', () => dispatch(sendUnsentMedia()));
  // The first upload is still running, so the new log-in must not send the photo a second time.
  // Only the late 401 emits the event that leads to the second call.
  await dispatch(sendUnsentMedia());
  await settle();
  expect(upload).toHaveBeenCalledTimes(1);
  end();
  await settle();
  await settle();
  expect(upload).toHaveBeenCalledTimes(2);
  expect(await storage.getItem(key)).toBe('[]');
  // Otherwise this store would keep reacting to the event in later tests.
  stop();
});

test('a photo is kept outside the cache until it is uploaded or no longer needed', async () => {
  const taken = (name: string) => {
    const file = new File(Paths.cache, name);
    file.write('pixels');
    return { ...photo, uri: file.uri };
  };
  const kept = () => new Directory(Paths.document, 'unsent').list().map(({ name }) => name);
  // Builds a list entry whose file is still in the cache.
  const leave = (contractorId: number | string, name: string) => ({
    contractorId,
    to: { assignmentId: 1 },
    isVideo: false,
    file: taken(name),
  });
  let arrive = () => {};
  const slow = new Promise<typeof answer>((resolve) => {
    arrive = () => resolve(answer);
  });
  jest.mocked(upload).mockReset().mockReturnValue(slow);
  const store = createStore();
  const { id } = store.getState().contractor;

  // An older version of the app, or a full device, has left the file in the cache.
  await storage.setItem(key, JSON.stringify([leave(id, 'older.jpg')]));
  await store.dispatch(sendUnsentMedia());
  const sending = store.dispatch(addImageToList(1, taken('new.jpg')));
  await settle();
  expect(kept()).toEqual(['older.jpg', 'new.jpg']);
  // The address given to `upload` must be that of the kept file, since the one in the cache may no
  // longer exist.
  expect(jest.mocked(upload).mock.calls.map(([, { uri }]) => new File(uri).exists)).toEqual([true, true]);
  expect(JSON.parse((await storage.getItem(key)) ?? '')).toHaveLength(2);
  arrive();
  await sending;
  await settle();
  expect(kept()).toEqual([]);

  // No entry refers to this file, so the next `sendUnsentMedia` deletes it.
  new File(taken('given up.jpg').uri).moveSync(new Directory(Paths.document, 'unsent'));
  const others = leave('another cleaner', 'others.jpg');
  // The entry keeps the old cache address while the file moves, so the two only share the name.
  new File(others.file.uri).moveSync(new Directory(Paths.document, 'unsent'));
  await storage.setItem(key, JSON.stringify([others]));
  await store.dispatch(sendUnsentMedia());
  expect(kept()).toEqual(['others.jpg']);
  const day = 24 * 60 * 60 * 1000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 29 * day);
  await store.dispatch(sendUnsentMedia());
  expect(kept()).toEqual(['others.jpg']);
  // `Date.now()` already returns the faked day 29, so this sets the clock to day 31. The photo of
  // the other cleaner is still there on day 29 and is gone now, together with its entry.
  clock.mockReturnValue(Date.now() + 2 * day);
  await store.dispatch(sendUnsentMedia());
  expect(kept()).toEqual([]);
  expect(await storage.getItem(key)).toBe('[]');
  // Both calls are from the start of the test: the other cleaner's photo was never uploaded from
  // this account.
  expect(upload).toHaveBeenCalledTimes(2);
});
