/*
 * Checks what survives on the phone when the app restarts, Android recreates the screens, a
 * cleaner logs out or an account is deleted. Each restart is a new store over the same device
 * storage and files, so whatever the second store knows must have been written by the first.
 * Restoring and storing run in the background, one after the other, so the tests wait for them
 * with `settled` before they look at the result or start the next store.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Directory, File, Paths } from 'expo-file-system';
import { ownFiles } from '../platform/ownFiles';
import { setProfile } from '../reducers/contractor';
import { enterQuantity } from '../reducers/inventory';
import { addMessageToQueue, addUpload, setDraft, updateMessageOnQueue } from '../reducers/messages';
import { resetStore } from '../reducers/rootReducer';
import { createStore } from '../reducers/store';
import { hasUnsavedWork, unsavedWorkOf } from '../reducers/unsavedWork';
import type { ContractorAnswer } from '../services/contractor';
import { keptDrafts } from '../utils/keptDrafts';
import { type RequestedProfile, requestedProfile } from '../utils/requestedProfile';
import { unsentMedia } from '../utils/unsentMedia';
import { keepUnsavedWork, logOutDeletedAccount, startLogOut } from './unsavedWork';

// Only time 1 counts as during a reload. A message that fails in the test itself gets a real time,
// and so stays 'failed' when it is restored.
jest.mock('../platform/pageClosing', () => ({ wasDuringReload: (time: number) => time === 1 }));

/**
 * The timer fires only after the promise callbacks that are already waiting, which gives the
 * storage queue time to run.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

/** Starts the app and logs the cleaner in. */
async function start(id: number) {
  // The id must be in the store before `keepUnsavedWork` runs, because that reads it once to build
  // its storage key. It subscribes only after reading the storage, hence the wait before a test
  // dispatches anything.
  const store = createStore();
  store.dispatch(setProfile({ id } as ContractorAnswer));
  const stop = keepUnsavedWork(store);
  await settled();
  return { store, stop, work: () => unsavedWorkOf(store.getState()) };
}

/**
 * JSON turns this date into a string, and the schema turns it back into a `Date`, so restored
 * messages can be compared with the same object.
 */
const createdAt = new Date('2026-05-04T08:00:00Z');
const streamMessage = { text: 'Late', attachments: [{ type: 'image', image_url: 'https://files.example/1' }] };
const message = (customId: string, status: string) => ({ customId, status, createdAt, channelId: 'c1', streamMessage });
const failedInReload = { ...message('d', 'failed'), changedAt: 1 };
const photo = (id: string, status: 'uploading' | 'uploaded') =>
  ({
    id,
    status,
    channelId: 'c1',
    url: 'https://files.example/1',
    file: { uri: 'file:///1', name: '1', type: '', kind: 'image' },
  }) as const;

test('unsaved work is restored after a restart until it is sent or the account is deleted', async () => {
  const first = await start(7);
  // Some of these must leave nothing behind: the draft of c2 is emptied again, and message c is
  // received. The messages a, b and d show the three ways to be restored: in flight, failed, and
  // failed because of a reload.
  const add = [
    setDraft('c1', { text: 'On my way', answeredId: 'm1' }),
    setDraft('c2', { text: 'Gone' }),
    setDraft('c2', { text: '' }),
    addMessageToQueue(message('a', 'sending')),
    addMessageToQueue(message('b', 'sending')),
    addMessageToQueue(message('c', 'sending')),
    addMessageToQueue(failedInReload),
    updateMessageOnQueue('b', 'failed'),
    updateMessageOnQueue('c', 'received'),
    addUpload(photo('p', 'uploading')),
    addUpload(photo('q', 'uploaded')),
    enterQuantity(3, 8, 12),
  ];
  for (const action of add) first.store.dispatch(action);
  await settled();

  const second = await start(7);
  // Upload p was cut off and becomes 'failed', but keeps its local file. Upload q is already on
  // the server, so its file now points to the `url` from there.
  expect(second.work()).toEqual({
    drafts: { c1: { text: 'On my way', answeredId: 'm1' } },
    messages: [
      message('a', 'interrupted'),
      { ...message('b', 'failed'), changedAt: expect.any(Number) },
      { ...failedInReload, status: 'interrupted' },
    ],
    uploads: [
      { ...photo('p', 'uploading'), status: 'failed' },
      { ...photo('q', 'uploaded'), file: { ...photo('q', 'uploaded').file, uri: 'https://files.example/1' } },
    ],
    quantities: { 3: { 8: 12 } },
  });

  // Android may recreate the screens while the app runs.
  const before = second.work();
  second.stop();
  // This restores the stored work into a store that already contains it, so nothing may appear
  // twice.
  second.stop = keepUnsavedWork(second.store);
  await settled();
  expect(second.work()).toEqual(before);

  // A log-out only deletes the drafts of forms, even if Android recreates the screens during it.
  await keptDrafts.begin(7);
  await keptDrafts.keep(7, 'invitation', { customerName: 'Olivia' });
  second.store.dispatch(setDraft('c1', { text: 'On my way!' }));
  await second.store.dispatch(startLogOut());
  // The reset store has another contractor id, so `keepChange` returns early. Otherwise the
  // emptied state would replace the stored draft, and the third start would find nothing.
  second.store.dispatch(resetStore());
  second.stop();
  await settled();
  expect(await keptDrafts.find(7, 'invitation')).toBeUndefined();
  const third = await start(7);
  expect(third.work().drafts).toMatchObject({ c1: { text: 'On my way!' } });

  await third.store.dispatch(logOutDeletedAccount());
  // `logOutDeletedAccount` doesn't wait for the removal from the storage.
  await settled();
  expect(hasUnsavedWork((await start(7)).store.getState())).toBe(false);
});

test('unsaved work stays unchanged when Android recreates the screens', async () => {
  const { store, work, stop } = await start(7);
  for (const action of [addMessageToQueue(message('a', 'sending')), addUpload(photo('p', 'uploading'))]) store.dispatch(action);
  await settled();
  const before = work();
  // Here the new watcher starts before the old one stops, and the message is still being sent. The
  // stored copy would come back as 'interrupted', so the entry that is already in the store has to
  // win.
  keepUnsavedWork(store);
  stop();
  await settled();
  expect(work()).toEqual(before);
});

test('cleaners on the same phone only see their own unsaved work', async () => {
  const { store } = await start(7);
  store.dispatch(setDraft('c1', { text: 'On my way' }));
  await settled();
  // The first store is still subscribed, but each watcher writes under the key of its own cleaner.
  const other = await start(8);
  expect(other.work().drafts).toEqual({});
  other.store.dispatch(setDraft('c2', { text: 'Hello' }));
  await settled();
  expect((await start(7)).work().drafts).toEqual({ c1: { text: 'On my way' } });
});

test('only files of unsent messages are kept, outside the cache', async () => {
  const keep = (name: string) => {
    const file = new File(Paths.cache, name);
    file.write('pixels');
    return ownFiles.ofChat(7).keep(file.uri);
  };
  const { store } = await start(7);
  const { file, ...failed } = photo('p', 'uploading');
  store.dispatch(addUpload({ ...failed, file: { ...file, uri: keep('sofa.jpg') } }));
  // No upload refers to this file, so the next start removes it.
  keep('sent.jpg');
  await settled();
  // The uploads must be restored before the files are cleaned up. In the other order, the new
  // store would know no uploads and sofa.jpg would be deleted as well.
  await start(7);
  const left = () => new Directory(Paths.document, 'chat_7').list().map(({ name }) => name);
  expect(left()).toEqual(['sofa.jpg']);
  // The start of cleaner 8 only cleans up that cleaner's own folder.
  await start(8);
  expect(left()).toEqual(['sofa.jpg']);
  keep('sent later.jpg');
  await store.dispatch(startLogOut());
  expect(left()).toEqual(['sofa.jpg']);
});

test('deleting an account removes only its own data from the phone', async () => {
  const keepAll = async (id: number) => {
    const { store } = await start(id);
    const take = (name: string) => {
      const file = new File(Paths.cache, `${name}_${id}`);
      file.write('pixels');
      return file.uri;
    };
    store.dispatch(setDraft('c1', { text: `draft_${id}` }));
    const upload = photo('p', 'uploading');
    store.dispatch(addUpload({ ...upload, file: { ...upload.file, uri: ownFiles.ofChat(id).keep(take('message')) } }));
    await keptDrafts.begin(id);
    await keptDrafts.keep(id, 'problem', { photo: ownFiles.ofForms(id).keep(take('form')) });
    const file = unsentMedia.takeOver({ uri: take('job') });
    // The promise never settles, so this job is still unsent when the account is deleted.
    unsentMedia.during(new Promise(() => {}), { contractorId: id, to: { assignmentId: 1 }, isVideo: false, file });
    requestedProfile.keep(id, { bio: `bio_${id}` } as RequestedProfile);
    await settled();
    return store;
  };
  // Cleaner 18 leaves the same kinds of data on the phone first, to show that deleting 17 doesn't
  // touch them.
  await keepAll(18);
  const { dispatch } = await keepAll(17);
  await dispatch(logOutDeletedAccount());
  await settled();
  const filesIn = (folder: Directory): string[] => folder.list().flatMap((one) => (one instanceof Directory ? filesIn(one) : one.name));
  const texts = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  // Storage keys, stored values and file names are searched as one string. The pattern also finds
  // leftovers of 17, which would then appear as extra entries. A file can be found by its name and
  // by its stored address, so the set removes repeats.
  const left = [...texts, ...filesIn(Paths.document)].join().match(/(draft|message|form|job|bio)_1[78]/g);
  expect([...new Set(left)].sort()).toEqual(['bio_18', 'draft_18', 'form_18', 'job_18', 'message_18']);
});
