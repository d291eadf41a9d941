/*
 * Runs the actions of a job against a real store and checks what they send, what they leave in the
 * state and how they treat late, lost or refused answers. The methods of `http` are spied on, so
 * most actions run through their services down to the request. The order of the prepared answers
 * matters: a `Once` answer goes to the next request, whichever action sends it.
 */
import { AxiosError, type AxiosResponse } from 'axios';
import { currentPosition } from '../platform/location';
import { permissions } from '../platform/permissions';
import type { PermissionStatus } from '../platform/push';
import { enterQuantity, setProjectInventoryItems } from '../reducers/inventory';
import { setProject } from '../reducers/project';
import { createStore, type RootState } from '../reducers/store';
import { hasUnsavedWork } from '../reducers/unsavedWork';
import { http } from '../services/http';
import type { InventoryItem } from '../services/job';
import type { ProjectAnswer } from '../services/projects';
import { fetchAssignees, type RotamintAssignees } from '../services/rotamint';
import { type Dayjs, dayjs } from '../utils/date';
import { deviceEvents } from '../utils/deviceEvents';
import { addChecklistItem, updateChecklistItemComment } from './checklist';
import { fetchImages } from './cleaningImages';
import { fetchRotamintAssignees } from './crew';
import { getProjectInventoryReport, saveEntered, sendPropertyInventoryItemReport } from './inventory';
import { markAssignmentAsCompleted, updateAssignmentNotes } from './job';
import { savePaymentDraft } from './paymentRequests';
import { getProblems } from './problems';

// Jest moves these calls above the imports, so the actions already receive the mocks when they
// load. The functions have no default answer; a test that needs a position or a permission sets
// it.
jest.mock('../platform/location', () => ({ currentPosition: jest.fn() }));
jest.mock('../platform/mediaLibrary', () => ({}));
jest.mock('../platform/permissions', () => ({ permissions: { location: { status: jest.fn() } } }));
jest.mock('../services/rotamint', () => ({ fetchAssignees: jest.fn() }));

const project = (id: number) => ({ id, isAssignment: true, projectId: id }) as ProjectAnswer;

const found = [{ id: 1 }];

type Load = [what: string, load: (id: number) => ReturnType<typeof fetchImages>, answer: unknown, shown: (state: RootState) => unknown[]];

// Each row ends with the list where a stale answer would show up. The crew comes from
// `fetchAssignees` instead of `http.get`, so the test prepares the late answer for both.
test.each<Load>([
  ['inventory', getProjectInventoryReport, found, ({ inventory }) => inventory.items],
  ['photos', fetchImages, found, ({ cleaningImages }) => cleaningImages.images],
  ['problems', getProblems, { data: found, current_page: 1 }, ({ problems }) => problems.list],
  ['crew', (id) => fetchRotamintAssignees(id, 3, 'token'), { assignees: found }, ({ project }) => project.rotamint_project_assignees],
])('a stale response with the %s of an earlier project is dropped', async (_, load, answer, shown) => {
  let answerLate = (_: { data: unknown }) => {};
  const late = new Promise<{ data: unknown }>((resolve) => {
    answerLate = resolve;
  });
  // The load for project 2 never gets an answer. An empty list at the end then means that the
  // answer for project 1 was dropped, not that a newer one replaced it.
  const never = new Promise<never>(() => {});
  jest.spyOn(http, 'get').mockReturnValueOnce(late).mockReturnValue(never);
  jest
    .mocked(fetchAssignees)
    .mockReset()
    .mockReturnValueOnce(late.then(({ data }) => data as RotamintAssignees))
    .mockReturnValue(never);

  const store = createStore();
  store.dispatch(setProject(project(1)));
  const first = store.dispatch(load(1));
  store.dispatch(setProject(project(2)));
  store.dispatch(load(2));
  answerLate({ data: answer });
  await first;
  expect(shown(store.getState())).toEqual([]);
});

test.each([
  ['a note', (text: string) => updateAssignmentNotes(1, text)],
  ['a comment', (text: string) => updateChecklistItemComment(3, 7, text)],
])("%s in flight isn't sent twice, but a changed text is sent afterwards", async (_, save) => {
  const answers: (() => void)[] = [];
  const post = jest.spyOn(http, 'post').mockImplementation(() => new Promise((resolve) => answers.push(() => resolve({ data: {} }))));
  const store = createStore();
  const saves = ['Dry', 'Dry', 'Wet'].map((text) => store.dispatch(save(text)));
  // After the three saves, one request has gone out: the second 'Dry' shares the first one's, and
  // 'Wet' waits for its answer. Answering it lets 'Wet' go, which makes two. The timeout lets
  // pending promise callbacks run, so a request too many would be counted.
  for (const sent of [1, 2]) {
    await new Promise((resolve) => setTimeout(resolve));
    expect(post).toHaveBeenCalledTimes(sent);
    answers.at(-1)?.();
  }
  await Promise.all(saves);
  post.mockRestore();
});

// The functions run within the test, so `finished`, declared further down, has its value by then.
test.each([
  ['notes', () => updateAssignmentNotes(1, 'Dry')],
  ['a comment', () => updateChecklistItemComment(1, 7, 'Dry')],
  ['a checklist item', () => addChecklistItem(1, 'Windows')],
  ['the inventory', () => sendPropertyInventoryItemReport(1, [{ id: 5, quantity: 3 } as InventoryItem])],
  ['a payment request', () => savePaymentDraft(1, (draft) => draft)],
  ['the completion', () => markAssignmentAsCompleted({ project: { assignmentId: 1 }, capturedFinishedAt: finished } as never)],
])('saving %s for a cancelled job reports that the job is gone', async (_, save) => {
  jest.spyOn(console, 'error').mockImplementation();
  const refusal = new AxiosError('Refused', undefined, undefined, undefined, { status: 404 } as AxiosResponse);
  const spies = [jest.spyOn(http, 'get'), jest.spyOn(http, 'post'), jest.spyOn(http, 'postForm')];
  for (const spy of spies) spy.mockReset().mockRejectedValue(refusal);
  let stop = () => {};
  const gone = new Promise((resolve) => {
    stop = deviceEvents.on('ProjectGone', resolve);
  });
  const store = createStore();
  store.dispatch(setProject(project(1)));
  // The caller gets the refusal itself, not a new error, so it can still read the status 404. The
  // event carries the id of the job.
  await expect(store.dispatch<Promise<unknown>>(save() as never)).rejects.toBe(refusal);
  await expect(gone).resolves.toBe(1);
  stop();
  for (const spy of spies) spy.mockRestore();
});

test('quantities are saved even if the host has removed one of the items', async () => {
  const [gone, left] = [5, 6].map((id) => ({ id, quantity: null }) as InventoryItem);
  const path = '/api/3.0/accounts/inventories/reports/1';
  const store = createStore();
  store.dispatch(setProject(project(1)));
  store.dispatch(setProjectInventoryItems([gone, left] as InventoryItem[]));
  for (const id of [5, 6]) store.dispatch(enterQuantity(1, id, 3));
  // After the refusal, the list from the server lacks item 5. The second request must therefore
  // send item 6 alone, although a quantity was entered for both.
  const get = jest
    .spyOn(http, 'get')
    .mockReset()
    .mockResolvedValue({ data: [left] });
  const refused = new AxiosError('Refused', undefined, undefined, undefined, { status: 422 } as AxiosResponse);
  const post = jest.spyOn(http, 'post').mockRejectedValueOnce(refused).mockResolvedValueOnce({ data: {} });
  await store.dispatch(saveEntered());
  expect(post.mock.lastCall?.slice(0, 2)).toEqual([path, { items: [{ id: 6, quantity: 3 }] }]);
  get.mockRestore();
  post.mockRestore();
});

/**
 * Must stand before the next table, which calls `finished.subtract` while the file loads. In UTC
 * it is 14:03:25, and the completion sends 14:03:00Z because it drops the seconds.
 */
const finished = dayjs('2024-05-01T16:03:25+02:00');

// Without a corrected end, the captured time counts: 14:03. With a correction to one hour earlier,
// the end is 13:03, while `capturedEndTime` stays 14:03. With access granted, a second request
// sends the location after the completion.
test.each<[PermissionStatus, Dayjs | null, string, number]>([
  ['granted', null, '2024-05-01T14:03:00Z', 2],
  ['denied', finished.subtract(1, 'hour'), '2024-05-01T13:03:00Z', 1],
])('a job can end with location access %s', async (status, finishedAt, endTime, requests) => {
  jest.mocked(permissions.location.status).mockResolvedValue(status);
  jest.mocked(currentPosition).mockResolvedValue({ latitude: 1, longitude: 2 });
  const post = jest.spyOn(http, 'post').mockReset().mockResolvedValue({ data: {} });
  const completed = { assignmentId: 7, projectId: 5, startedAt: '2024-05-01T10:00:40Z', finishedAt, changeReason: 'Late key' };
  const store = createStore();
  // Project 5 isn't open in this store, so the action doesn't try to save the quantity, and the
  // completion is the first request. It must still forget the quantity.
  store.dispatch(enterQuantity(5, 3, 2));
  await store.dispatch(markAssignmentAsCompleted({ project: completed, capturedFinishedAt: finished, checklistCompletedOnApp: true }));
  // The completion doesn't wait for the location, so this lets the pending promise callbacks run
  // before the requests are counted.
  await new Promise(process.nextTick);
  expect(post.mock.calls[0]?.[1]).toEqual({
    completedOnWebApp: false,
    startTime: '2024-05-01T10:00:00Z',
    endTime,
    capturedEndTime: '2024-05-01T14:03:00Z',
    changeReason: 'Late key',
    checklistCompletedOnMobileApp: true,
  });
  expect(post).toHaveBeenCalledTimes(requests);
  // Otherwise, the log-out would ask about quantities that can't be seen or saved.
  expect(hasUnsavedWork(store.getState())).toBe(false);
});

test('completing a job waits at most five seconds for pending quantities', async () => {
  jest.useFakeTimers();
  jest.mocked(permissions.location.status).mockResolvedValue('denied');
  const store = createStore();
  store.dispatch(setProject(project(1)));
  store.dispatch(setProjectInventoryItems([{ id: 5, quantity: null } as InventoryItem]));
  store.dispatch(enterQuantity(1, 5, 3));
  const post = jest
    .spyOn(http, 'post')
    .mockReset()
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue({ data: {} });
  const complete = markAssignmentAsCompleted({
    project: store.getState().project,
    capturedFinishedAt: finished,
    checklistCompletedOnApp: true,
  });
  const completed = store.dispatch(complete);
  // The inventory request never ends, so the completion may go out only when the wait is over, at
  // 4900 + 100 = 5000 milliseconds. The async variant also lets promise callbacks run, which the
  // action needs to get on.
  await jest.advanceTimersByTimeAsync(4900);
  expect(post).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(100);
  await completed;
  expect(store.getState().project.completed).toBe(true);
  // The pending request also shows no loading indicator in the next job, and no error message after the success.
  expect(store.getState().inventory.loadingInventory).toBe(false);
  expect(post.mock.calls[0]?.[2]).toEqual({ errorHandle: false });
  jest.useRealTimers();
});

test('a job that another phone has completed keeps its times', async () => {
  const completed = { id: 7, isAssignment: true, completed: true, assignmentCompletedTime: '2:03 PM' } as ProjectAnswer;
  const store = createStore();
  store.dispatch(setProject(completed));
  const post = jest.spyOn(http, 'post').mockReset();
  jest.spyOn(http, 'get').mockReset().mockResolvedValue({ data: completed });
  // The state says completed, so the action asks the server for the job before it sends anything.
  // It returns that record with 2:03 PM and ignores the captured time.
  const project = { ...store.getState().project, finishedAt: null };
  const complete = markAssignmentAsCompleted({ project, capturedFinishedAt: finished, checklistCompletedOnApp: true });
  await expect(store.dispatch(complete)).resolves.toEqual(completed);
  expect(post).not.toHaveBeenCalled();
});

test('a lost response counts as success if the server shows a completed job', async () => {
  jest.mocked(permissions.location.status).mockResolvedValue('denied');
  const completion = {
    project: { assignmentId: 7, startedAt: null, finishedAt: null, changeReason: undefined },
    capturedFinishedAt: finished,
  };
  // The new store of each attempt has no open job, so the action goes straight to sending, and
  // `get` is called just to look up a lost completion.
  const complete = () => createStore().dispatch(markAssignmentAsCompleted({ ...completion, checklistCompletedOnApp: true } as never));
  const refused = new AxiosError('Refused', '', undefined, undefined, { status: 422 } as AxiosResponse);
  const post = jest.spyOn(http, 'post').mockRejectedValue(refused);
  const get = jest.spyOn(http, 'get').mockReset();
  // A 422 is a definite answer, so no lookup follows.
  await expect(complete()).rejects.toThrow('Refused');
  expect(get).not.toHaveBeenCalled();

  post.mockRejectedValue(new AxiosError('Network Error'));
  // The times may have been changed for the retry, but those of the first request count.
  const completed = { completed: true, assignmentCompletedTime: '2:03 PM' };
  // The first lookup finds the job completed, so that attempt succeeds with the server's record.
  // The second one doesn't, so the network error reaches the caller.
  get.mockResolvedValueOnce({ data: completed }).mockResolvedValue({ data: { completed: false } });
  await expect(complete()).resolves.toEqual(completed);
  await expect(complete()).rejects.toThrow('Network Error');
});
