import { createStore } from '../reducers/store';
import { http } from '../services/http';
import { getProblems, getSelectedProblem, updateProblem } from './problems';

const get = jest.spyOn(http, 'get');

const page = (id: number) => ({ data: { data: [{ id }], current_page: 1, last_page: 1, total: 1 } });

test('a property never shows the problems of another, whether its own fail or those come late', async () => {
  const store = createStore();
  const list = () => store.getState().problems.list.map(({ id }) => id);
  get.mockResolvedValueOnce(page(1));
  await store.dispatch(getProblems(601, true));
  expect(list()).toEqual([1]);

  get.mockRejectedValueOnce(new Error('Network Error.'));
  await expect(store.dispatch(getProblems(602, true))).rejects.toThrow();
  expect(store.getState().problems).toMatchObject({ list: [], total: 0, error: true, loadingProblems: false });

  let answerLate = (_: unknown) => {};
  get.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve))).mockResolvedValueOnce(page(4));
  const late = store.dispatch(getProblems(603, true));
  await store.dispatch(getProblems(604, true));
  answerLate(page(3));
  await late;
  expect(list()).toEqual([4]);
});

const reporter = { id: 7 };
const record = (id: number, title: string) => ({ data: { id, title, reporter } });

test('of overlapping requests the newest fills the selected problem, and the list takes every edit', async () => {
  const store = createStore();
  get.mockResolvedValueOnce({ data: { data: [record(1, 'Tap').data, record(2, 'Door').data], current_page: 1, last_page: 1, total: 2 } });
  await store.dispatch(getProblems(605, true));

  let answerLate = (_: unknown) => {};
  jest.spyOn(http, 'postForm').mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const edit = store.dispatch(updateProblem(1, { title: 'Old tap', description: 'It drips.', project: null, images: [], tags: [] }));
  await new Promise(setImmediate);
  let answerNewest = (_: unknown) => {};
  get.mockReturnValueOnce(new Promise((resolve) => (answerNewest = resolve)));
  const look = store.dispatch(getSelectedProblem(2));
  answerLate(record(1, 'Old tap'));
  await edit;
  expect(store.getState().selectedProblem).toMatchObject({ id: null, loadingSelectedProblem: true });
  expect(store.getState().problems.list.map(({ title }) => title)).toEqual(['Old tap', 'Door']);

  answerNewest(record(2, 'Door'));
  await look;
  expect(store.getState().selectedProblem).toMatchObject({ id: 2, title: 'Door', loadingSelectedProblem: false });
});
