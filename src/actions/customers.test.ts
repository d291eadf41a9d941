import { createStore } from '../reducers/store';
import { http } from '../services/http';
import { getCustomers } from './customers';

test('of two searches the newer one shows, whichever is answered last', async () => {
  const answer: Record<string, () => void> = {};
  http.defaults.adapter = (config) =>
    new Promise((resolve) => {
      const { query } = config.params;
      answer[query] = () =>
        resolve({ data: { data: { items: [{ full_name: query }] } }, status: 200, statusText: '', headers: {}, config });
    });
  const store = createStore();
  const loads = [store.dispatch(getCustomers('An')), store.dispatch(getCustomers('Ana'))];
  await new Promise(setImmediate);
  answer.Ana?.();
  await loads[1];
  expect(store.getState().customers.loadingCustomers).toBe(false);
  answer.An?.();
  await loads[0];
  expect(store.getState().customers).toEqual({ customers: [{ full_name: 'Ana' }], loadingCustomers: false, query: 'Ana' });
});
