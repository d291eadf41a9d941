import { createStore } from '../reducers/store';
import { http } from '../services/http';
import { getProblems } from './problems';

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
