import type { ContractorAnswer } from '../services/contractor';
import { setProfile, updateCanInstantBid } from './contractor';
import { setCustomers } from './customers';
import { updateIsLoggedIn } from './navigation';
import { resetStore } from './rootReducer';
import { type AppThunk, createStore, storeOfCleaner } from './store';

const customer = { id: 7 } as Parameters<typeof setCustomers>[0][number];
const logIn = (id: number) => setProfile({ id } as ContractorAnswer);

test('a log-out restores the initial state, always as the same object', () => {
  const store = createStore();
  const start = store.getState();
  store.dispatch(updateIsLoggedIn(true));
  store.dispatch(setCustomers([customer]));

  store.dispatch(resetStore());
  const reset = store.getState();
  expect(reset).toEqual(start);
  expect(Object.keys(reset)).toHaveLength(25);

  store.dispatch(updateCanInstantBid(true));
  store.dispatch(resetStore());
  expect(store.getState()).toBe(reset);
});

test('an action that no slice handles changes nothing', () => {
  const store = createStore();
  const before = store.getState();
  store.dispatch({ type: 'SOMETHING_ELSE' });
  expect(store.getState()).toBe(before);
});

describe('a thunk pending during a log-out', () => {
  const overtaken = async (thunk: (answer: Promise<void>) => AppThunk) => {
    const store = createStore();
    store.dispatch(logIn(7));
    let answer = () => {};
    const done = store.dispatch(thunk(new Promise((resolve) => (answer = resolve))));
    store.dispatch(resetStore());
    answer();
    await done;
    return store.getState().customers.customers;
  };

  test("doesn't store its response", async () => {
    const customers = await overtaken((answer) => async (dispatch) => {
      await answer;
      dispatch(setCustomers([customer]));
    });
    expect(customers).toEqual([]);
  });

  test("can't start another thunk", async () => {
    const load = jest.fn();
    const done = overtaken((answer) => async (dispatch) => {
      await answer;
      await dispatch(load);
    });
    await expect(done).rejects.toThrow('logged out');
    expect(load).not.toHaveBeenCalled();
  });
});

test.each([
  ['log-out', resetStore()],
  ['log-in', logIn(8)],
])('actions after a %s are handled, even those of the thunk that caused it', async (_, change) => {
  const store = createStore();
  store.dispatch(logIn(7));
  const leave = (): AppThunk => async (dispatch) => {
    dispatch(change);
    await Promise.resolve();
    dispatch(updateIsLoggedIn(true));
  };
  await store.dispatch(leave());
  expect(store.getState().navigation.isLoggedIn).toBe(true);

  store.dispatch(updateIsLoggedIn(false));
  expect(store.getState().navigation.isLoggedIn).toBe(false);

  await store.dispatch(async (dispatch) => dispatch(updateIsLoggedIn(true)));
  expect(store.getState().navigation.isLoggedIn).toBe(true);
});

test("after a log-out, the old screens can't dispatch, and their pending promises never settle", async () => {
  const store = createStore();
  store.dispatch(logIn(7));
  const screens = storeOfCleaner(store);
  const save = jest.fn(async () => 'saved');
  await expect(screens.dispatch(save)).resolves.toBe('saved');
  const told = jest.fn();
  screens.dispatch(async () => 'late').finally(told);

  store.dispatch(resetStore());
  for (const next of [undefined, 8]) {
    if (next) store.dispatch(logIn(next));
    screens.dispatch(updateCanInstantBid(true));
    expect(store.getState().contractor.canInstantBid).not.toBe(true);
    screens.dispatch(save).finally(told);
  }
  await new Promise((resolve) => setTimeout(resolve));
  expect(save).toHaveBeenCalledTimes(1);
  expect(told).not.toHaveBeenCalled();

  store.dispatch(resetStore());
  store.dispatch(logIn(7));
  await expect(screens.dispatch(save)).resolves.toBe('saved');
});
