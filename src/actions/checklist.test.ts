/*
 * Checks the checklist thunks where uploads, ticks and loads overlap or fail. JSON requests go to
 * a simulated server, while uploads and device features are mocked, so a test decides the order in
 * which answers arrive. The checklist must keep what the user has just done, even if an older list
 * arrives later. After a failure with an unknown result it must match the server, and answers for
 * one job mustn't touch another job that has been opened since.
 */
import { saveToAlbum } from '../platform/mediaLibrary';
import { noAnswer } from '../platform/noAnswer';
import { permissions } from '../platform/permissions';
import { upload } from '../platform/upload';
import { videoThumbnail } from '../platform/videoEditor';
import { addNewImageToChecklistItem, checklistProgress } from '../reducers/checklist';
import { setProject } from '../reducers/project';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import { http } from '../services/http';
import type { ChecklistItemRecord } from '../services/job';
import type { ProjectAnswer } from '../services/projects';
import {
  addChecklistItem,
  addImageToChecklistItem,
  addVideoToChecklistItem,
  deleteChecklistItemImagesInBulk,
  toggleChecklistItem,
  updateChecklistItemComment,
} from './checklist';
import { fetchChecklistItems } from './openChecklist';
import { refreshOpenProject } from './projects';

// Jest's transform moves these mocks above the imports, so the thunks already get them when they
// load.
jest.mock('../platform/mediaLibrary', () => ({ saveToAlbum: jest.fn() }));
jest.mock('../platform/permissions', () => ({ permissions: { photoLibrary: { request: jest.fn(async () => 'granted') } } }));
jest.mock('../platform/upload', () => ({ upload: jest.fn() }));
jest.mock('../platform/videoEditor', () => ({ videoThumbnail: jest.fn() }));

/**
 * The same photo in its two forms: the server's record with an id and URL, and the local file that
 * is shown until the upload ends. The tests tell by the form which of them is in the list.
 */
const stored = { id: 70, url: '/70.jpg' };
const image = { uri: 'file:a.jpg', width: 1, height: 1, date: null, isFromCamera: true };
const list = 'GET /api/3.0/contractors/assignments/project/3/checklist?new=true';
/**
 * An upload answers with its body as text, which the thunk has to parse, so the mock does the
 * same.
 */
const answer = (body: unknown) => ({ status: 200, headers: {}, body: JSON.stringify(body) });

/** Opens project 3, whose checklist contains item 7. */
async function open(fields: Partial<ChecklistItemRecord> = {}) {
  // By default the item requires a photo and has none. Tests that tick it by hand set
  // image_required to 0.
  const item = { id: 7, checked: 0, image_required: 1, cleanerImages: [], ...fields } as unknown as ChecklistItemRecord;
  answerRequests({ [list]: { data: { checklistItems: [item] } } });
  const store = createStore();
  // The job has two ids: 1 identifies the assignment in its own request, and 3 the project in the
  // checklist's requests.
  store.dispatch(setProject({ id: 1, projectId: 3, isAssignment: true, checklistItemsTotal: 1 } as ProjectAnswer));
  await store.dispatch(fetchChecklistItems(3));
  // A function, because the state's objects are replaced on changes. It reads the first item anew
  // at each call.
  return { store, item, shown: () => store.getState().checklist.items[0] };
}

/** Delays the next responses of the server. Returns a function that sends them. */
function delayAnswers(count = 1) {
  let arrive = (_: object) => {};
  const late = new Promise((resolve) => {
    arrive = resolve;
  });
  const get = jest.spyOn(http, 'get');
  // Only the next count loads are held back, and all of them share one response. Any load after
  // that goes to the answers set with answerRequests.
  for (let i = 0; i < count; i += 1) get.mockReturnValueOnce(late);
  return (checklistItems: unknown[]) => arrive({ data: { checklistItems } });
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  // Clears the recorded calls, since one test counts how often a photo is saved.
  jest.mocked(saveToAlbum).mockClear();
});

test('a photo shows at once, and its upload checks the item', async () => {
  const { store, item, shown } = await open();
  // A placeholder that lets TypeScript see arrive as assigned; the promise below replaces it at
  // once.
  let arrive = (_: ReturnType<typeof answer>) => {};
  jest.mocked(upload).mockReturnValueOnce(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  const adding = store.dispatch(addImageToChecklistItem(3, item, image));
  expect(shown()).toMatchObject({ checked: 0, cleanerImages: [image] });
  // The server's list doesn't contain the photo yet. Loading it during the upload mustn't remove
  // the local one.
  await store.dispatch(fetchChecklistItems(3));
  expect(shown()?.cleanerImages).toEqual([image]);

  arrive(answer({ data: { storedMediasUrl: [stored] } }));
  await adding;
  // The stored photo replaces the local one instead of appearing beside it, and the item is now
  // checked.
  expect(shown()).toMatchObject({ checked: 1, cleanerImages: [stored] });
  expect(checklistProgress(store.getState().checklist, store.getState().project)).toEqual({ checked: 1, total: 1 });
});

test('a photo uploaded while the checklist loads stays on its item', async () => {
  const { store, item, shown } = await open();
  jest.mocked(upload).mockResolvedValueOnce(answer({ data: { storedMediasUrl: [stored] } }));
  // Must come before the load, which then waits while the upload runs and finishes.
  const arrive = delayAnswers();
  const loading = store.dispatch(fetchChecklistItems(3));
  answerRequests({ [list]: { data: { checklistItems: [{ ...item, checked: 1, cleanerImages: [stored] }] } } });
  await store.dispatch(addImageToChecklistItem(3, item, image));
  // This list was made before the upload and has no photo. Showing it would undo the upload, so
  // the load is repeated and gets the newer list.
  arrive([item]);
  await loading;
  expect(shown()).toMatchObject({ checked: 1, cleanerImages: [stored] });
});

test("a photo uploaded for the last job doesn't restart the next job's load", async () => {
  const { store, item } = await open();
  store.dispatch(setProject({ id: 2, projectId: 4, isAssignment: true } as ProjectAnswer));
  jest.mocked(upload).mockResolvedValueOnce(answer({ data: { storedMediasUrl: [stored] } }));
  const arrive = delayAnswers();
  const loading = store.dispatch(fetchChecklistItems(4));
  // Records requests from here on, when the load for project 4 is already waiting. A restart would
  // show up as a new request.
  const asked = answerRequests({});
  await store.dispatch(addImageToChecklistItem(3, item, image));
  arrive([]);
  await loading;
  // The upload is mocked and leaves no entry, so the empty list proves that project 3's photo
  // didn't trigger a reload of project 4.
  expect(asked).toEqual([]);
});

test('a tick saved while the checklist loads stays, and all pending loads share one reload', async () => {
  const { store, item, shown } = await open({ image_required: 0 });
  // Both loads below wait for the same late response.
  const arrive = delayAnswers(2);
  const loading = [1, 2].map(() => store.dispatch(fetchChecklistItems(3)));
  const asked = answerRequests({ [list]: { data: { checklistItems: [{ ...item, checked: 1 }] } } });
  // The last argument is the item's present state, so false asks the server to check it.
  await store.dispatch(toggleChecklistItem(3, 7, false));
  arrive([item]);
  await Promise.all(loading);
  expect(shown()?.checked).toBe(1);
  // Both loads became outdated through the tick. One new request serves them together.
  expect(asked.filter(({ request }) => request === list)).toHaveLength(1);
});

test('a camera photo is saved to the photo library before a failed upload removes it', async () => {
  const { store, item, shown } = await open();
  // An accepted upload without stored media counts as a failure. The answer is permanent, because
  // three uploads follow.
  jest.mocked(upload).mockResolvedValue(answer({ data: { storedMediasUrl: [] } }));
  // The expectation runs inside the mock, at the moment of saving, when the photo must still be on
  // its item.
  jest.mocked(saveToAlbum).mockImplementationOnce(async () => expect(shown()?.cleanerImages).toEqual([image]));
  await expect(store.dispatch(addImageToChecklistItem(3, item, image))).rejects.toThrow('Invalid server response format');
  expect(saveToAlbum).toHaveBeenCalledWith(image.uri, expect.any(String));
  expect(shown()).toMatchObject({ checked: 0, cleanerImages: [] });

  jest.mocked(permissions.photoLibrary.request).mockResolvedValueOnce('denied');
  await expect(store.dispatch(addImageToChecklistItem(3, item, image))).rejects.toThrow();
  // The count rises from 1 to 2 although the permission was denied, so saving is attempted anyway.
  expect(saveToAlbum).toHaveBeenCalledTimes(2);
  await expect(store.dispatch(addImageToChecklistItem(3, item, { ...image, isFromCamera: false }))).rejects.toThrow();
  // The count stays at 2: a photo that doesn't come from the camera isn't saved again.
  expect(saveToAlbum).toHaveBeenCalledTimes(2);
});

test('after a lost response, the stored photo appears without a loading indicator', async () => {
  const { store, item, shown } = await open();
  // Notes the loading flag at every change of the store, as the final state alone wouldn't reveal
  // a short flicker.
  const wasLoading: boolean[] = [];
  store.subscribe(() => wasLoading.push(store.getState().checklist.loading));
  // Without an answer, the upload may have succeeded. The thunk therefore reads the list, which
  // contains the photo here, but still rejects with the original error.
  jest.mocked(upload).mockRejectedValueOnce(new Error(noAnswer));
  answerRequests({ [list]: { data: { checklistItems: [{ ...item, checked: 1, cleanerImages: [stored] }] } } });
  await expect(store.dispatch(addImageToChecklistItem(3, item, image))).rejects.toThrow(noAnswer);
  expect(shown()).toMatchObject({ checked: 1, cleanerImages: [stored] });
  expect(wasLoading).not.toContain(true);
});

test('an item that the host has deleted disappears when a photo or tick for it fails', async () => {
  const tick = 'POST /api/3.0/contractors/assignments/project/3/checklistItem/7/update-status';
  const { store, item, shown } = await open();
  jest.mocked(upload).mockResolvedValueOnce({ status: 404, headers: {}, body: '' });
  answerRequests({ [list]: { data: { checklistItems: [] } } });
  await expect(store.dispatch(addImageToChecklistItem(3, item, image))).rejects.toThrow('Upload failed');
  // No wait is needed here, because the photo's thunk reloads the list before it rejects.
  expect(shown()).toBeUndefined();

  // Starts over with a new store and item 7, now one that can be ticked without a photo.
  const again = await open({ image_required: 0 });
  answerRequests({ [list]: { data: { checklistItems: [] } }, [tick]: { status: 404 } });
  await expect(again.store.dispatch(toggleChecklistItem(3, 7, false))).rejects.toThrow();
  // The tick rejects before its reload has finished, so the test lets pending work run first.
  await new Promise(setImmediate);
  expect(again.shown()).toBeUndefined();
});

test("refreshing the job adds the host's new item to the checklist without a loading indicator", async () => {
  const { store, item } = await open({ checked: 1, image_required: 0 });
  const added = { ...item, id: 8, checked: 0 };
  // The job itself can't be loaded, so the new total can only come from the checklist.
  answerRequests({ [list]: { data: { checklistItems: [item, added] } }, 'GET /api/3.0/contractors/assignments/1': 'no connection' });
  const following = store.dispatch(refreshOpenProject());
  // Checked right after the dispatch, while the requests are still pending, which is when an
  // indicator would appear.
  expect(store.getState().checklist.loading).toBe(false);
  await following;
  await new Promise(process.nextTick);
  // The project still says 1 item in total, but the loaded list has 2, and the list counts.
  expect(checklistProgress(store.getState().checklist, store.getState().project)).toEqual({ checked: 1, total: 2 });
});

test('each refresh loads the checklist once while photos are uploading', async () => {
  const { store, item } = await open();
  const asked = answerRequests({ [list]: { data: { checklistItems: [item] } }, 'GET /api/3.0/contractors/assignments/1': 'no connection' });
  for (const uri of ['file:a.jpg', 'file:b.jpg', 'file:c.jpg']) {
    // Puts the photo on the item without uploading it, so each refresh starts while one more photo
    // is pending.
    store.dispatch(addNewImageToChecklistItem(7, { uri }, 3));
    store.dispatch(refreshOpenProject());
  }
  await new Promise(setImmediate);
  // Three refreshes make three loads. A photo that is only added locally mustn't make the loads
  // before it start again.
  expect(asked.filter(({ request }) => request === list)).toHaveLength(3);
});

test('a video is sent even if creating its thumbnail fails', async () => {
  const { store, item, shown } = await open();
  // The thumbnail is optional: its error is not passed on, and the video is uploaded without it.
  jest.mocked(videoThumbnail).mockRejectedValueOnce(new Error('no codec'));
  jest.mocked(upload).mockResolvedValueOnce(answer({ data: { storedMediasUrl: [stored] } }));
  await store.dispatch(addVideoToChecklistItem(3, item, { uri: 'file:a.mp4' }));
  expect(shown()?.cleanerImages).toEqual([stored]);
});

test('changes only apply if the server accepts them and their project is still open', async () => {
  const { store, shown } = await open({ image_required: 0 });
  const toggle = 'POST /api/3.0/contractors/assignments/project/3/checklistItem/7/update-status';
  // A refusal leaves the item unchecked, so the tick isn't kept ahead of the server's consent.
  answerRequests({ [toggle]: { status: 422 } });
  await expect(store.dispatch(toggleChecklistItem(3, 7, false))).rejects.toThrow();
  expect(shown()?.checked).toBe(0);

  const asked = answerRequests({ 'POST /api/3.0/contractors/project/3/checklist/addItem?new=true': { data: { id: 8 } } });
  await store.dispatch(toggleChecklistItem(3, 7, false));
  expect(asked[0]?.body).toEqual({ check: true });
  expect(shown()?.checked).toBe(1);
  await store.dispatch(addChecklistItem(3, 'Water the plants'));
  expect(store.getState().checklist.items).toHaveLength(2);
  // Adding an item raises the project's total from 1 to 2, in step with the list.
  expect(store.getState().project.checklistItemsTotal).toBe(2);

  // From here on, project 4 is open, and what follows for project 3 is out of date.
  store.dispatch(setProject({ id: 2, projectId: 4, isAssignment: true, checklistItemsTotal: 5 } as ProjectAnswer));
  await store.dispatch(addChecklistItem(3, 'Water the plants'));
  await store.dispatch(fetchChecklistItems(3));
  expect(store.getState().checklist.items).toHaveLength(2);
  // The total of 5 belongs to project 4 and isn't raised to 6 by an item added to project 3.
  expect(store.getState().project.checklistItemsTotal).toBe(5);
});

test('after a lost response, a tick matches the server', async () => {
  const { store, item, shown } = await open({ image_required: 0 });
  const toggle = 'POST /api/3.0/contractors/assignments/project/3/checklistItem/7/update-status';
  // The request got no response, but the server's list shows the item as checked.
  answerRequests({ [toggle]: 'no connection', [list]: { data: { checklistItems: [{ ...item, checked: 1 }] } } });
  await expect(store.dispatch(toggleChecklistItem(3, 7, false))).rejects.toThrow();
  // The thunk rejects without waiting for the list, so the reload needs a moment to reach the
  // store.
  await new Promise(setImmediate);
  expect(shown()?.checked).toBe(1);
});

test.each([false, true])("after a lost response, a retry doesn't add an item twice; list reloaded before: %s", async (isReadAgain) => {
  // An item for another room has the same description.
  const { store, item } = await open({ description: 'Water the plants' });
  const add = 'POST /api/3.0/contractors/project/3/checklist/addItem?new=true';
  // The list still has only item 7. Its description is the same, but it was there before, so it
  // doesn't prove that the new item was saved.
  answerRequests({ [add]: 'no connection', [list]: { data: { checklistItems: [item] } } });
  await expect(store.dispatch(addChecklistItem(3, 'Water the plants'))).rejects.toThrow();

  // Item 8 has an id that wasn't there before the first attempt, which marks it as the result of
  // the lost request.
  const added = { id: 8, description: 'Water the plants' };
  const asked = answerRequests({ [list]: { data: { checklistItems: [item, added] } } });
  // In this case the store already knows item 8 when the retry starts, so comparing with the
  // current list alone wouldn't identify it as new.
  if (isReadAgain) await store.dispatch(fetchChecklistItems(3));
  await store.dispatch(addChecklistItem(3, 'Water the plants'));
  expect(asked.map(({ request }) => request)).not.toContain(add);
  // Item 8 comes without photos from the server and gets an empty list in the store.
  expect(store.getState().checklist.items).toEqual([item, { ...added, cleanerImages: [] }]);
});

test("a late response for one job doesn't change the same item of another job", async () => {
  const { store, item, shown } = await open({ image_required: 0 });
  store.dispatch(setProject({ id: 2, projectId: 4, isAssignment: true } as ProjectAnswer));
  // Project 4 has an item with the same id 7, so an id alone can't tell whose answer arrives.
  answerRequests({ 'GET /api/3.0/contractors/assignments/project/4/checklist?new=true': { data: { checklistItems: [item] } } });
  await store.dispatch(fetchChecklistItems(4));
  const before = shown();

  jest.mocked(upload).mockResolvedValueOnce(answer({ data: { storedMediasUrl: [stored] } }));
  await store.dispatch(toggleChecklistItem(3, 7, false));
  await store.dispatch(updateChecklistItemComment(3, 7, 'Broken lamp'));
  await store.dispatch(addImageToChecklistItem(3, { ...item, image_required: 1 }, image));
  // The tick, the comment and the photo were all accepted for project 3, yet the item shown for
  // project 4 is unchanged.
  expect(shown()).toEqual(before);
});

test('deleting all photos takes one request and unchecks the item', async () => {
  const media = [stored, { id: 71, url: '/71.jpg' }];
  const { store, shown } = await open({ checked: 1, cleanerImages: media });
  const onDone = jest.fn();
  const request = 'DELETE /api/3.0/contractors/checklist-item-images/bulk-delete';
  answerRequests({ [request]: { status: 422 } });
  // A refused deletion doesn't reject. The caller only notices that onDone isn't called, and the
  // photos stay.
  await store.dispatch(deleteChecklistItemImagesInBulk(7, media, onDone));
  expect(onDone).not.toHaveBeenCalled();
  expect(shown()?.cleanerImages).toEqual(media);

  const asked = answerRequests({});
  await store.dispatch(deleteChecklistItemImagesInBulk(7, media, onDone));
  // Both ids, 70 and 71, go into one query string. Decoding makes the brackets readable for the
  // comparison.
  expect(asked.map(({ request }) => decodeURIComponent(request))).toEqual([`${request}?images[]=70&images[]=71`]);
  expect(onDone).toHaveBeenCalledTimes(1);
  // The item requires a photo, so without any it can't stay checked.
  expect(shown()).toMatchObject({ checked: 0, cleanerImages: [] });
});
