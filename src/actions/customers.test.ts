import { setCustomers } from '../reducers/customers';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import type { Customer } from '../services/customers';
import { http } from '../services/http';
import { enableAutoAssign, getCustomers } from './customers';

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

const path = 'POST /api/3.0/contractors/customers/force-assign/12';

test.each([
  ['both are refused', {}, false],
  ['only the second is refused', { [`${path}/true`]: { status: 200 } }, true],
  ['both are taken', { [`${path}/true`]: { status: 200 }, [`${path}/false`]: { status: 200 } }, false],
])('a switch that is turned on and off at once shows what the platform has: %s', async (_, taken, isEnabled) => {
  jest.spyOn(console, 'error').mockImplementation();
  const refused = { status: 500 };
  answerRequests({ [`${path}/true`]: refused, [`${path}/false`]: refused, ...taken });
  const store = createStore();
  store.dispatch(setCustomers([{ id: 12, can_force_assign: false } as Customer]));
  await Promise.all([true, false].map((isWanted) => store.dispatch(enableAutoAssign(12, isWanted))));
  expect(store.getState().customers.customers).toEqual([{ id: 12, can_force_assign: isEnabled }]);
});
