/*
 * Checks that overlapping, repeated and failed loads of offers leave a complete list and correct
 * loading flags. `answerRequests` gives one answer per endpoint; where the answer depends on the
 * page or has to wait, a test then puts its own function in `http.defaults.adapter`. The order
 * matters, because `answerRequests` sets the adapter as well.
 */
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import { http } from '../services/http';
import { getMoreOffers, getOffers, refreshOffers, updateUnreadOffersCount } from './offers';

const list = 'GET /api/3.0/contractors/marketplace-requests';
const page = (currentPage: number, ...ids: number[]) => ({
  data: {
    offers: ids.map((id) => ({ id })),
    currentPage,
    lastPage: 3,
    total: 5,
    pendingBidsCount: 0,
    newOffersCount: 5,
    unreadOffersCount: 0,
  },
});

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

test('a page that was asked for before a reload is dropped', async () => {
  const store = createStore();
  answerRequests({ [list]: page(1, 1, 2) });
  await store.dispatch(getOffers());

  // Does nothing until page 2 is requested; from then on it lets that request continue.
  let release = () => {};
  const answer = http.defaults.adapter as (config: object) => Promise<unknown>;
  http.defaults.adapter = async (config) => {
    if (config.params.page === 2) await new Promise<void>((resolve) => (release = resolve));
    return answer(config) as never;
  };
  // Page 2 is left hanging while the first page is loaded again. `getOffers` doesn't queue behind
  // `getMoreOffers`, so it can finish first.
  const late = store.dispatch(getMoreOffers('pending'));
  await store.dispatch(getOffers());
  release();
  await late;
  // The late page isn't added, yet `loadingMore` must still be cleared, or no further page could
  // be loaded.
  expect(store.getState().offers.pending).toMatchObject({ page: 1, loading: false, loadingMore: false, list: [{ id: 1 }, { id: 2 }] });
});

test.each([
  ['refresh', 'next page', [refreshOffers, getMoreOffers]],
  ['next page', 'refresh', [getMoreOffers, refreshOffers]],
])('a %s and then a %s both arrive', async (_first, _then, loads) => {
  const store = createStore();
  answerRequests({ [list]: page(1, 1, 2) });
  await store.dispatch(getOffers());
  answerRequests({});
  http.defaults.adapter = async (config) => {
    // A new offer 9 has pushed offer 2 from page 1 to page 2. Adding the new page 2 to the old
    // page 1 would give 1, 2, 3 without 9, so the refresh has to replace both pages.
    const ids = config.params.page === 1 ? [9, 1] : [2, 3];
    return { ...page(config.params.page, ...ids), status: 200, statusText: '', headers: {}, config };
  };
  await Promise.all(loads.map((load) => store.dispatch(load('pending'))));
  const ids = store.getState().offers.pending.list.map(({ id }) => id);
  expect(ids).toEqual([9, 1, 2, 3]);
});

test('a refresh updates all loaded pages together and keeps them visible', async () => {
  const store = createStore();
  // Read on each request, so the later `Object.assign` changes what the server returns.
  const pages = { 1: [1, 2], 2: [3, 4] };
  answerRequests({});
  http.defaults.adapter = async (config) => {
    const { page: number } = config.params as { page: 1 | 2 };
    return { ...page(number, ...pages[number]), status: 200, statusText: '', headers: {}, config };
  };
  await store.dispatch(getOffers());
  await store.dispatch(getMoreOffers('pending'));
  Object.assign(pages, { 1: [9, 1], 2: [2, 3] });
  await store.dispatch(refreshOffers('pending'));
  // Offer 4 is gone because 9 moved it to page 3, which was never loaded.
  expect(store.getState().offers.pending).toMatchObject({ page: 2, list: [{ id: 9 }, { id: 1 }, { id: 2 }, { id: 3 }] });

  // Two loads from the first page overlap. Only the newest clears `loading`, so the flag must not
  // stay on when the older one ends.
  const pulled = store.dispatch(getOffers());
  await Promise.all([pulled, store.dispatch(refreshOffers('pending'))]);
  expect(store.getState().offers.pending.loading).toBe(false);
});

test('a failed load marks the list as failed and keeps its rows', async () => {
  const store = createStore();
  answerRequests({ [list]: { status: 500 } });
  await store.dispatch(getOffers());
  expect(store.getState().offers.pending).toMatchObject({ isLoaded: false, hasFailed: true, loading: false });

  answerRequests({ [list]: page(1, 1) });
  await store.dispatch(getOffers());
  answerRequests({ [list]: 'no connection' });
  await store.dispatch(getMoreOffers('pending'));
  // `isLoaded` stays true after an earlier success, so the rows can remain visible beside the
  // failure.
  expect(store.getState().offers.pending).toMatchObject({ isLoaded: true, hasFailed: true, loadingMore: false, list: [{ id: 1 }] });

  answerRequests({ [list]: page(2, 2) });
  await store.dispatch(getMoreOffers('pending'));
  // The failure sets `hasFailed` and the successful refresh after it clears the flag again.
  for (const answer of ['no connection', page(2, 2)] as const) {
    answerRequests({ [list]: answer });
    await store.dispatch(refreshOffers('pending'));
    expect(store.getState().offers.pending).toMatchObject({ hasFailed: answer === 'no connection', list: [{ id: 1 }, { id: 2 }] });
  }
});

// 0 is a real count and replaces the 4, whereas a missing count keeps it. A check for truthiness
// would mix up the two.
test.each([
  [0, 0],
  [undefined, 4],
])('a count of %s leaves %s unread', async (unreadOffersCount, unread) => {
  const store = createStore();
  answerRequests({ [list]: { data: { unreadOffersCount: 4 } } });
  await store.dispatch(updateUnreadOffersCount());
  answerRequests({ [list]: { data: { unreadOffersCount } } });
  await store.dispatch(updateUnreadOffersCount());
  expect(store.getState().offers.unreadOffersCount).toBe(unread);
});
