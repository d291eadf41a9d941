/*
 * Runs the offer actions against a real store with prepared server answers, keyed by method and
 * path. `answerRequests` sets what the server says from then on and returns the requests made. A
 * test can therefore load a state, change the answers as if the host had decided something, and
 * act again. Where an action starts reloads without awaiting them, the test waits a tick before it
 * checks the result. To delay an answer, a test wraps the adapter of `http`.
 */
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import { http } from '../services/http';
import type { OfferAnswer } from '../services/marketplace';
import { deviceEvents } from '../utils/deviceEvents';
import { registerSnackbar } from '../utils/snackbar';
import { getDetailedRequest, makeBid, refreshOffer, rejectRequest, UNAVAILABLE_OFFER } from './marketplaceRequest';
import { getOffers } from './offers';

/**
 * The path of the list; with an id appended, it is the path of a single offer.
 */
const one = 'GET /api/3.0/contractors/marketplace-requests';
const offer = { id: 7, status: 'PENDING', offerType: 'pending' };
const COMPLETED = 'COMPLETED';

// A rejected or cancelled offer is unavailable even from the list or after acceptance. A search
// that is over hides an offer unless it is opened from the list, was accepted, or was lost or
// expired with an own bid: the bid of 90 keeps the lost one available, while the expired one
// without a bid is not.
test.each<[Partial<OfferAnswer>, boolean, boolean]>([
  [{}, false, true],
  [{ status: 'CANCELED', offerType: 'accepted' }, true, false],
  [{ marketplaceSearchRequestStatus: COMPLETED }, false, false],
  [{ marketplaceSearchRequestStatus: COMPLETED }, true, true],
  [{ marketplaceSearchRequestStatus: COMPLETED, offerType: 'accepted' }, false, true],
  [{ marketplaceSearchRequestStatus: COMPLETED, offerType: 'lost', bidValue: 90 }, false, true],
  [{ marketplaceSearchRequestStatus: 'EXPIRED', offerType: 'expired' }, false, false],
])('offer %j, from the list: %s, is available: %s', async (changes, isFromListScreen, isAvailable) => {
  const store = createStore();
  answerRequests({ [`${one}/7`]: { data: { ...offer, ...changes } } });
  const opening = store.dispatch(getDetailedRequest(7, isFromListScreen));
  if (isAvailable) await opening;
  else await expect(opening).rejects.toThrow(UNAVAILABLE_OFFER);
  expect(store.getState().selectedMarketplaceRequest).toMatchObject({ id: isAvailable ? 7 : null, loading: false });
});

test('opening an offer reloads the lists if they show an outdated state of it', async () => {
  const homeRefreshed = jest.fn();
  const stop = deviceEvents.on('RefreshHomeInfo', homeRefreshed);
  const store = createStore();
  const list = (...offers: object[]) => ({ [one]: { data: { offers, currentPage: 1, lastPage: 1 } } });
  answerRequests(list(offer));
  await store.dispatch(getOffers());
  // The list in the state still has offer 7 as pending, but the server now says it is rejected.
  // That contradiction must reload the pending list and refresh the home screen.
  answerRequests({ ...list(), [`${one}/7`]: { data: { ...offer, status: 'REJECTED' } } });
  await expect(store.dispatch(getDetailedRequest(7, true))).rejects.toThrow(UNAVAILABLE_OFFER);
  await new Promise(process.nextTick);
  expect(store.getState().offers.pending).toMatchObject({ list: [], loading: false });
  expect(homeRefreshed).toHaveBeenCalledTimes(1);
  stop();

  answerRequests(list({ ...offer, offerType: 'bid_sent' }));
  await store.dispatch(getOffers());
  const accepted = { ...offer, status: 'ACCEPTED', offerType: 'accepted' };
  const asked = answerRequests({ ...list(), [`${one}/7`]: { data: accepted } });
  await store.dispatch(getDetailedRequest(7));
  await new Promise(process.nextTick);
  // The offer itself is requested without a type. The list showed `bid_sent`, so the pending list
  // is reloaded, and the accepted one as well because the offer now belongs there.
  expect(asked.map(({ config }) => config.params?.type)).toEqual([undefined, 'pending', 'accepted']);
});

test('a failed rejection updates the lists and clears the open offer if it is gone', async () => {
  const store = createStore();
  const reject = 'POST /api/3.0/contractors/marketplace-requests/7/reject';
  const list = { data: { offers: [offer], currentPage: 1, lastPage: 1 } };
  answerRequests({ [one]: list, [`${one}/7`]: { data: offer }, [reject]: { status: 409 } });
  await store.dispatch(getOffers());
  await store.dispatch(getDetailedRequest(7));
  // From here on, the offer is gone. The 409 makes the action clear the open offer and refresh the
  // lists, but it must still throw. Reopening then gets the 404, which counts as unavailable.
  answerRequests({ [one]: { data: { ...list.data, offers: [] } }, [`${one}/7`]: { status: 404 }, [reject]: { status: 409 } });
  await expect(store.dispatch(rejectRequest({ id: 7, offerType: 'pending' }))).rejects.toThrow();
  await new Promise(process.nextTick);
  expect(store.getState()).toMatchObject({ offers: { pending: { list: [] } }, selectedMarketplaceRequest: { id: null } });
  await expect(store.dispatch(getDetailedRequest(7))).rejects.toThrow(UNAVAILABLE_OFFER);
});

test.each([
  ['shows that it was accepted', { data: { ...offer, offerType: 'accepted' } }, { id: 7, offerType: 'accepted' }],
  ['clears it if it was withdrawn', { status: 404 }, { id: null }],
  ['keeps it without a connection', 'no connection' as const, { id: 7, offerType: 'pending' }],
])('refreshing the open offer %s', async (_, answer, shown) => {
  const store = createStore();
  answerRequests({ [`${one}/7`]: { data: offer } });
  await store.dispatch(getDetailedRequest(7));
  answerRequests({ [`${one}/7`]: answer });
  await store.dispatch(refreshOffer(7)).catch(() => {});
  expect(store.getState().selectedMarketplaceRequest).toMatchObject(shown);
});

test.each([1, 2])('after a rejection, the offer that moves up to page %d is shown', async (page) => {
  const store = createStore();
  const load = (...ids: number[]) => {
    answerRequests({
      [one]: { data: { offers: ids.map((id) => ({ ...offer, id })), currentPage: page, lastPage: 3 } },
      'POST /api/3.0/contractors/marketplace-requests/7/reject': {},
    });
  };
  load(7, 8);
  await store.dispatch(getOffers('pending', page));
  // Once offer 7 is rejected, 9 moves up from the next page. The action must reload the same page,
  // because the next one would start after 9.
  load(8, 9);
  await store.dispatch(rejectRequest({ id: 7, offerType: 'pending' }));
  await new Promise(process.nextTick);
  expect(store.getState().offers.pending).toMatchObject({ page, list: [{ id: 8 }, { id: 9 }] });
});

test("an offer rejected while the list loads doesn't reappear", async () => {
  const store = createStore();
  const load = (page: number, ...ids: number[]) =>
    answerRequests({
      [one]: { data: { offers: ids.map((id) => ({ ...offer, id })), currentPage: page, lastPage: 3 } },
      'POST /api/3.0/contractors/marketplace-requests/7/reject': {},
    });
  load(2, 7, 8);
  await store.dispatch(getOffers('pending', 2));
  let release = () => {};
  // Wraps the adapter with the old answers, 7 and 8 on page 2, and holds each answer back after it
  // was made. The reload thus carries data from before the rejection.
  const answer = http.defaults.adapter as (config: object) => Promise<never>;
  http.defaults.adapter = async (config) => {
    const earlier = await answer(config);
    await new Promise<void>((resolve) => (release = resolve));
    return earlier;
  };
  const reload = store.dispatch(getOffers());
  await new Promise(process.nextTick);
  // Replaces the adapter for later requests, while the held request goes on. Since the list is
  // still loading, `rejectRequest` starts no reload itself, so the pending one must notice the
  // change and read again. Page 1 in the result shows that the second answer was used.
  load(1, 8, 9);
  await store.dispatch(rejectRequest({ id: 7, offerType: 'pending' }));
  release();
  await reload;
  expect(store.getState().offers.pending).toMatchObject({ page: 1, loading: false, list: [{ id: 8 }, { id: 9 }] });
});

test('a stale response is ignored, whether it succeeds or fails', async () => {
  const tell = jest.fn();
  registerSnackbar(tell);
  const store = createStore();
  answerRequests({ [`${one}/6`]: { status: 500 }, [`${one}/7`]: { data: offer }, [`${one}/5`]: { data: { ...offer, id: 5 } } });
  // All three start at once, so 7 is the newest. The failure of 6 must neither reject its promise,
  // which would fail `Promise.all`, nor show a message.
  await Promise.all([5, 6, 7].map((id) => store.dispatch(getDetailedRequest(id))));
  expect(store.getState().selectedMarketplaceRequest.id).toBe(7);
  expect(tell).not.toHaveBeenCalled();

  await expect(store.dispatch(getDetailedRequest(6))).rejects.toThrow();
  expect(tell).toHaveBeenCalledTimes(1);
});

test('a refused bid changes nothing, and the next one can be sent', async () => {
  const store = createStore();
  const post = 'POST /api/3.0/contractors/marketplace-requests/7/bid';
  answerRequests({ [`${one}/7`]: { data: offer }, [post]: { status: 422 } });
  await store.dispatch(getDetailedRequest(7));
  const bid = { price: '80.00', message: 'Hello', chargeType: 'FLAT', stateTaxFee: 5.32, saveMessageFutureBids: true } as const;
  const send = () => store.dispatch(makeBid(store.getState().selectedMarketplaceRequest, bid));
  // The refusal must leave no bid value, no sending state, and nothing that keeps `sendOnce` from
  // sending the same bid again.
  await expect(send()).rejects.toThrow();
  expect(store.getState().selectedMarketplaceRequest).toMatchObject({ bidValue: undefined, sendingBid: false });

  const asked = answerRequests({ [post]: { data: { isFirstBidSinceEligible: true } } });
  await expect(send()).resolves.toEqual({ isFirstBidSinceEligible: true });
  expect(asked[0]?.body).toEqual({ ...bid, runFilter: true });
  expect(store.getState().selectedMarketplaceRequest).toMatchObject({ bidValue: '80.00', message: 'Hello', sendingBid: false });
});

test('after a lost response, a bid or a rejection counts if the server has it', async () => {
  const store = createStore();
  const bid = { price: '80.00', message: 'Hello', chargeType: 'FLAT', stateTaxFee: 5.32, saveMessageFutureBids: true } as const;
  const send = () => store.dispatch(makeBid({ id: 8, status: 'PENDING', offerType: 'pending' }, bid));
  const lost = (name: string, data: object) =>
    answerRequests({ [`POST /api/3.0/contractors/marketplace-requests/8/${name}`]: 'no connection', [`${one}/8`]: { data } });
  // The server's 80 matches the price '80.00', because both are compared as numbers.
  const taken = { ...offer, status: 'BID', bidValue: 80, chargeType: 'FLAT', message: 'Hello' };
  // Each variant differs from the sent bid in one point, as an earlier bid would, so the network
  // error must reach the caller.
  for (const former of [{ bidValue: null }, { bidValue: 90 }, { chargeType: 'HOURLY' }, { message: 'Hi' }]) {
    lost('bid', { ...taken, ...former });
    await expect(send()).rejects.toThrow('Network Error');
  }
  lost('bid', taken);
  await expect(send()).resolves.toEqual({});

  // A cancelled offer counts as rejected, so the rejection succeeds despite the lost response.
  lost('reject', { ...taken, status: 'CANCELED' });
  await expect(store.dispatch(rejectRequest({ id: 8, offerType: 'bid_sent' }))).resolves.toBeUndefined();
});

test('only the offer whose bid is in flight is marked as sending, even when reopened', async () => {
  const store = createStore();
  const usual = { [`${one}/7`]: { data: offer }, [`${one}/8`]: { data: { ...offer, id: 8 } } };
  answerRequests(usual);
  const answer = http.defaults.adapter as (config: object) => Promise<never>;
  const release: (() => void)[] = [];
  // Holds back the bids but lets loads through, so offers can be opened while both bids are in
  // flight.
  http.defaults.adapter = async (config) => {
    if (config.method === 'post') await new Promise<void>((resolve) => release.push(resolve));
    return answer(config);
  };
  // Opening an offer clears the selection first, so the flag must come from the ids of the bids in
  // flight.
  const isSending = async (id: number) => {
    await store.dispatch(getDetailedRequest(id));
    return store.getState().selectedMarketplaceRequest.sendingBid;
  };
  const bid = { price: '80.00', message: '', chargeType: 'FLAT', stateTaxFee: 0, saveMessageFutureBids: true } as const;
  const bids = [7, 8].map((id) => store.dispatch(makeBid({ id, status: 'PENDING', offerType: 'pending' }, bid)));
  expect(await isSending(7)).toBe(true);
  release[0]?.();
  await bids[0];
  expect(await isSending(7)).toBe(false);
  expect(await isSending(8)).toBe(true);
  // Offer 8 is still open, so the end of its bid must clear the flag without reopening.
  release[1]?.();
  await bids[1];
  expect(store.getState().selectedMarketplaceRequest.sendingBid).toBe(false);
});
