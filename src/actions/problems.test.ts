/*
 * Checks that the problem list and the selected problem stay correct when answers fail, arrive
 * late or get lost. The tests replace `http.get` and `http.postForm` and hold back some answers to
 * force a certain order. Answers queued with a `Once` method are used up in the order of the
 * requests, so the order in which a test queues them matters.
 */
import { AxiosError } from 'axios';
import { createStore } from '../reducers/store';
import { http } from '../services/http';
import { createProblem, getProblems, getSelectedProblem, updateProblem } from './problems';

const get = jest.spyOn(http, 'get');

/**
 * A list answer with a single problem on the only page, so there is nothing more to load.
 */
const page = (id: number) => ({ data: { data: [{ id }], current_page: 1, last_page: 1, total: 1 } });

test("a failed or stale load never shows another property's problems", async () => {
  const store = createStore();
  const list = () => store.getState().problems.list.map(({ id }) => id);
  get.mockResolvedValueOnce(page(1));
  await store.dispatch(getProblems(601, true));
  expect(list()).toEqual([1]);

  // Switching to property 602 fails. The list must end up empty with an error, because problem 1
  // belongs to property 601.
  get.mockRejectedValueOnce(new Error('Network Error.'));
  await expect(store.dispatch(getProblems(602, true))).rejects.toThrow();
  expect(store.getState().problems).toMatchObject({ list: [], total: 0, error: true, loadingProblems: false });

  // The promise runs its callback at once, so `answerLate` is already the real resolver when the
  // load starts. This lets the test choose when property 603 is answered.
  let answerLate = (_: unknown) => {};
  get.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve))).mockResolvedValueOnce(page(4));
  const late = store.dispatch(getProblems(603, true));
  await store.dispatch(getProblems(604, true));
  // Property 603 is answered after 604, so its problem 3 must not replace problem 4.
  answerLate(page(3));
  await late;
  expect(list()).toEqual([4]);
});

const reporter = { id: 7 };
const record = (id: number, title: string) => ({ data: { id, title, reporter } });

test('the latest request sets the selected problem, but every edit updates the list', async () => {
  const store = createStore();
  get.mockResolvedValueOnce({ data: { data: [record(1, 'Tap').data, record(2, 'Door').data], current_page: 1, last_page: 1, total: 2 } });
  await store.dispatch(getProblems(605, true));

  let answerLate = (_: unknown) => {};
  jest.spyOn(http, 'postForm').mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const edit = store.dispatch(updateProblem(1, { title: 'Old tap', description: 'It drips.', project: null, images: [], tags: [] }));
  // Lets the pending promise steps of the edit run before the next request starts, so that the
  // edit is clearly the older one.
  await new Promise(setImmediate);
  let answerNewest = (_: unknown) => {};
  get.mockReturnValueOnce(new Promise((resolve) => (answerNewest = resolve)));
  const look = store.dispatch(getSelectedProblem(2));
  answerLate(record(1, 'Old tap'));
  await edit;
  // Problem 2 is still loading, so the saved edit of problem 1 must not become the selected one.
  // Its new title shows in the list all the same.
  expect(store.getState().selectedProblem).toMatchObject({ id: null, loadingSelectedProblem: true });
  expect(store.getState().problems.list.map(({ title }) => title)).toEqual(['Old tap', 'Door']);

  // The request started before the edit ended, so it is repeated.
  get.mockResolvedValueOnce(record(2, 'Door'));
  // This answers the first load of problem 2. The answer queued just before is for the repeated
  // one.
  answerNewest(record(2, 'Door'));
  await look;
  expect(store.getState().selectedProblem).toMatchObject({ id: 2, title: 'Door', loadingSelectedProblem: false });
});

test('a problem opens also when its reporter was deleted', async () => {
  const store = createStore();
  get.mockResolvedValueOnce({ data: { id: 3, title: 'Lamp', reporter: null } });
  await store.dispatch(getSelectedProblem(3));
  expect(store.getState().selectedProblem).toMatchObject({ id: 3, title: 'Lamp', reporter: null });
});

// Here the edit and the load concern the same problem. The load ends first with the old title
// 'Tap', so the edit's answer has to replace it.
test('an edit shows even if the problem is loaded before the edit is saved', async () => {
  const store = createStore();
  let answerLate = (_: unknown) => {};
  jest.spyOn(http, 'postForm').mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const edit = store.dispatch(updateProblem(1, { title: 'Old tap', description: 'It drips.', project: null, images: [], tags: [] }));
  get.mockResolvedValueOnce(record(1, 'Tap'));
  await store.dispatch(getSelectedProblem(1));
  answerLate(record(1, 'Old tap'));
  await edit;
  expect(store.getState().selectedProblem.title).toBe('Old tap');
});

test('after a lost response, a report is only sent again if the server lacks it', async () => {
  const store = createStore();
  const draft = { title: 'Tap drips', description: '', project: { id: 5 }, images: [], tags: [] };
  // The same report as the server returns it: an empty description and an empty list of photos
  // come back as `null`. They have to count as equal to the draft, or the retry would send a
  // duplicate.
  const report = {
    id: 9,
    title: 'Tap drips',
    description: null,
    project: { id: 5 },
    tags: null,
    reporter: { id: store.getState().contractor.id },
  };
  const listed = (...data: object[]) => ({ data: { ...page(1).data, data } });
  // The reset drops the calls counted in earlier tests, which the call counts below rely on. An
  // `AxiosError` without a response stands for a lost connection.
  const post = jest.spyOn(http, 'postForm').mockReset().mockRejectedValue(new AxiosError('Network Error'));

  // The check whether it has arrived fails, too.
  get.mockRejectedValueOnce(new AxiosError('Network Error'));
  await expect(store.dispatch(createProblem(606, draft))).rejects.toThrow();
  // The retry finds the report.
  get.mockResolvedValueOnce(listed({ ...report, id: 8, reporter }, report));
  await store.dispatch(createProblem(606, draft));
  // Still one POST, as the retry took over report 9. Report 8 has the same text, but reporter 7
  // wrote it.
  expect(post).toHaveBeenCalledTimes(1);
  expect(store.getState().selectedProblem.id).toBe(9);

  // Another cleaner's report and those with another text or a photo (`tags`) don't count.
  const others = [{ reporter }, { title: 'Tap' }, { description: 'It drips.' }, { tags: [{ value: 'a.jpg' }] }];
  get.mockResolvedValue(listed(...others.map((other) => ({ ...report, ...other }))));
  await expect(store.dispatch(createProblem(606, draft))).rejects.toThrow();
  // So the retry sends the report again.
  post.mockResolvedValue({ data: { ...report, id: 10 } });
  await store.dispatch(createProblem(606, draft));
  // The first attempt was one POST, the failed one just before the second, and the last retry the
  // third.
  expect(post).toHaveBeenCalledTimes(3);
  expect(store.getState().selectedProblem.id).toBe(10);
});

test('a lost response counts as success if the photos on the server match the edit', async () => {
  const store = createStore();
  // `images` are new photos, `tags` the stored ones.
  const images = [{ key: 'c', value: 'c', date: null }];
  // Once saved, the problem should have two photos: 'a' is kept, 'b' is deleted and 'c' is added.
  const draft = { title: 'Tap', description: 'It drips.', project: null, images, tags: [{ value: 'a' }, { value: 'b', deleted: true }] };
  const withPhotos = (...photos: string[]) => ({
    data: { ...record(1, 'Tap').data, description: 'It drips.', tags: photos.map((value) => ({ value })) },
  });
  jest.spyOn(http, 'postForm').mockReset().mockRejectedValue(new AxiosError('Network Error'));
  // Two photos are the right number, but 'b' is still there, so the edit hasn't arrived.
  get.mockResolvedValue(withPhotos('a', 'b'));
  await expect(store.dispatch(updateProblem(1, draft))).rejects.toThrow();
  // Now 'b' is gone and there is one new photo. The server has stored it under another name than
  // 'c', so the name can't be compared.
  get.mockResolvedValue(withPhotos('a', 'stored'));
  await store.dispatch(updateProblem(1, draft));
  expect(store.getState().selectedProblem.tags).toHaveLength(2);
});
