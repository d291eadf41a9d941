/*
 * Checks that the customer list and its auto-assign switches end up matching the server when
 * responses are late, lost, refused or out of order. Tests about order replace the HTTP adapter
 * with one that holds each request until the test answers it; the others take fixed answers from
 * `answerRequests`. The actions keep switches in flight in a module-level map outside the store,
 * so a new store alone doesn't clear them.
 */
import { setCustomers } from '../reducers/customers';
import { resetStore } from '../reducers/rootReducer';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import type { Customer } from '../services/customers';
import { http } from '../services/http';
import { deviceEvents } from '../utils/deviceEvents';
import { enableAutoAssign, getCustomers, refreshCustomersQuietly } from './customers';

test("a stale search response doesn't replace the newer results", async () => {
  const answer: Record<string, () => void> = {};
  http.defaults.adapter = (config) =>
    new Promise((resolve) => {
      // Files each held request under its search text, so that the test can answer 'Ana' before
      // 'An'.
      const { query } = config.params;
      answer[query] = () =>
        resolve({ data: { data: { items: [{ full_name: query }] } }, status: 200, statusText: '', headers: {}, config });
    });
  const store = createStore();
  const loads = [store.dispatch(getCustomers('An')), store.dispatch(getCustomers('Ana'))];
  // Lets both requests reach the adapter; until then `answer` is empty and the optional calls
  // below would do nothing.
  await new Promise(setImmediate);
  answer.Ana?.();
  await loads[1];
  expect(store.getState().customers.loadingCustomers).toBe(false);
  answer.An?.();
  await loads[0];
  expect(store.getState().customers).toMatchObject({ customers: [{ full_name: 'Ana' }], loadingCustomers: false, query: 'Ana' });
});

const path = 'POST /api/3.0/contractors/customers/force-assign/12';

// The switch starts at false. If the first save succeeds and the second fails, the first's
// outcome, true, is the value the second falls back to. If both fail, the fallback is false, the
// state before the first press.
test.each([
  ['both requests fail', {}, false],
  ['only the second request fails', { [`${path}/true`]: { status: 200 } }, true],
  ['both requests succeed', { [`${path}/true`]: { status: 200 }, [`${path}/false`]: { status: 200 } }, false],
])("a switch turned on and off quickly shows the server's state if %s", async (_, taken, isEnabled) => {
  jest.spyOn(console, 'error').mockImplementation();
  const refused = { status: 500 };
  answerRequests({ [`${path}/true`]: refused, [`${path}/false`]: refused, ...taken });
  const store = createStore();
  store.dispatch(setCustomers([{ id: 12, can_force_assign: false } as Customer]));
  // Both presses happen before any response, so the second replaces the first's pending entry and
  // waits for its outcome before sending.
  await Promise.all([true, false].map((isWanted) => store.dispatch(enableAutoAssign(12, isWanted))));
  expect(store.getState().customers.customers).toEqual([{ id: 12, can_force_assign: isEnabled }]);
});

test("after a lost response, a switch shows the server's state", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // The list fetched after the lost response says true, which outweighs the fallback of false.
  const stored = { data: { data: { items: [{ id: 12, can_force_assign: true }] } } };
  answerRequests({ [`${path}/true`]: 'no connection', 'GET /api/3.0/contractors/customers': stored });
  const store = createStore();
  store.dispatch(setCustomers([{ id: 12, can_force_assign: false } as Customer]));
  await store.dispatch(enableAutoAssign(12, true));
  expect(store.getState().customers.customers).toEqual([{ id: 12, can_force_assign: true }]);
});

test('a switch keeps its new state while the customers load, whichever response is first', async () => {
  const waiting: Record<string, () => void> = {};
  let isEnabled = false;
  http.defaults.adapter = (config) => {
    // Captured when the request arrives, not when it is answered, so a load sent before a save is
    // answered carries the old value.
    const items = [{ id: 12, can_force_assign: isEnabled }];
    return new Promise((resolve) => {
      waiting[config.method ?? ''] = () => {
        if (config.method === 'post') isEnabled = !isEnabled;
        resolve({ data: { data: { items } }, status: 200, statusText: '', headers: {}, config });
      };
    });
  };
  const store = createStore();
  const settle = () => new Promise(setImmediate);
  const answer = async (method: string) => {
    await settle();
    waiting[method]?.();
    await settle();
  };
  const isOn = () => store.getState().customers.customers[0]?.can_force_assign;
  store.dispatch(setCustomers([{ id: 12, can_force_assign: false } as Customer]));

  store.dispatch(getCustomers());
  store.dispatch(enableAutoAssign(12, true));
  await answer('get');
  expect(isOn()).toBe(true);
  await answer('post');
  expect(isOn()).toBe(true);

  store.dispatch(getCustomers());
  store.dispatch(enableAutoAssign(12, false));
  // The save ends first and its pending entry is removed, so that entry can no longer correct the
  // waiting list, which still says true.
  await answer('post');
  // This response is stale, so the customers are loaded again.
  await answer('get');
  expect(isOn()).toBe(false);
  await answer('get');
  expect(store.getState().customers).toMatchObject({ customers: [{ can_force_assign: false }], loadingCustomers: false });
});

test('a switch in flight during a log-out changes nothing for the next cleaner', async () => {
  const store = createStore();
  let answer = () => {};
  http.defaults.adapter = (config) =>
    new Promise((resolve) => {
      answer = () => resolve({ data: {}, status: 200, statusText: '', headers: {}, config });
    });
  // The first request waits for its response, and the other two saves each wait for the outcome
  // before them.
  for (const isWanted of [true, false, true]) store.dispatch(enableAutoAssign(12, isWanted));
  await new Promise(setImmediate);
  // Replaces the map of pending switches, which the waiting saves compare with their own before
  // they send.
  deviceEvents.emit('onLogout');
  store.dispatch(resetStore());

  const customers = [{ id: 12, can_force_assign: false }];
  const asked = answerRequests({ 'GET /api/3.0/contractors/customers': { data: { data: { items: customers } } } });
  await store.dispatch(getCustomers());
  expect(store.getState().customers.customers).toMatchObject(customers);
  answer();
  await new Promise(setImmediate);
  // The one request is the list load: the queued saves ended without sending.
  expect(asked).toHaveLength(1);
});

test('a quiet refresh only reloads a list that was loaded, without a loading indicator', async () => {
  const store = createStore();
  const asked = answerRequests({ 'GET /api/3.0/contractors/customers': { data: { data: { items: [{ id: 13 }] } } } });
  await store.dispatch(refreshCustomersQuietly());
  expect(asked).toEqual([]);

  store.dispatch(setCustomers([{ id: 12 } as Customer], 'fischer'));
  // Not awaited yet, because an indicator would show while the response is pending.
  const answered = store.dispatch(refreshCustomersQuietly());
  expect(store.getState().customers.loadingCustomers).toBe(false);
  await answered;
  expect(store.getState().customers).toMatchObject({ customers: [{ id: 13 }], query: 'fischer', loadingCustomers: false });
});
