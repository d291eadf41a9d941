/*
 * Tests the offer lists and their counters. The cases start from a loaded first page and send
 * further actions through the offers reducer with stateAfter. The clock is fixed, because a first
 * bid gets an expiry date relative to now.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import type { OfferAnswer } from '../services/marketplace';
import { markOfferAsRead, offers, removeFromOfferList, setOffers, updateLoading, updateOfferOnList } from './offers';
import { stateAfter } from './stateAfter';

/**
 * Gives a new, unread offer unless the fields say otherwise. The cast allows leaving out fields
 * that these tests don't use.
 */
const offer = (id: number, fields: Partial<OfferAnswer> = {}) =>
  ({ id, status: 'PENDING', offerType: 'pending', read: false, ...fields }) as OfferAnswer;

/**
 * The counters after `loaded`. They are higher than the two listed offers suggest, as they also
 * cover offers that aren't listed.
 */
const counts = { pendingBidsCount: 2, newOffersCount: 4, unreadOffersCount: 3 };
const page = (number: number, list: OfferAnswer[], fields = {}) =>
  setOffers({ offers: list, type: 'pending', page: number, lastPage: 2, total: 5, hasUpdatedServiceAreas: false, ...counts, ...fields });
/**
 * Offer 1 is new and unread, and offer 2 is a bid that was read.
 */
const loaded = page(1, [offer(1), offer(2, { read: true, status: 'BID', offerType: 'bid_sent' })]);

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-05-01T12:00:00Z') }));
// Restores the real clock, so that the fixed time doesn't leak into other tests.
afterEach(() => jest.useRealTimers());

// The last column names only the counters that change; the others must stay as in `counts`. A
// first bid on offer 8 moves one from new (4 to 3) to pending (2 to 3) although the offer isn't
// listed.
test.each<[string, UnknownAction[], Partial<typeof counts>]>([
  ['a later page changes nothing', [page(2, [offer(3)], { newOffersCount: 9, unreadOffersCount: 9 })], {}],
  ['a read offer lowers the unread count', [markOfferAsRead(offer(1))], { unreadOffersCount: 2 }],
  ['an offer read twice counts once', [markOfferAsRead(offer(1)), markOfferAsRead(offer(1))], { unreadOffersCount: 2 }],
  ['reading an unlisted offer changes nothing', [markOfferAsRead(offer(8))], {}],
  ['a bid turns a new offer into a pending bid', [updateOfferOnList(offer(1), 80, '', 'FLAT')], { pendingBidsCount: 3, newOffersCount: 3 }],
  ['a bid on an unlisted offer counts', [updateOfferOnList(offer(8), 80, '', 'FLAT')], { pendingBidsCount: 3, newOffersCount: 3 }],
  ['a changed bid counts only once', [updateOfferOnList(offer(2, { status: 'BID', offerType: 'bid_sent' }), 80, '', 'FLAT')], {}],
  ['a rejected offer is neither new nor unread', [removeFromOfferList(offer(1))], { newOffersCount: 3, unreadOffersCount: 2 }],
  ['a rejected bid is not pending', [removeFromOfferList(offer(2, { offerType: 'bid_sent' }))], { pendingBidsCount: 1 }],
])('counters: %s', (_, actions, changed) => {
  expect(stateAfter(offers, loaded, ...actions)).toMatchObject({ ...counts, ...changed });
});

test('a bid on an offer expires after two days', () => {
  const [listed] = stateAfter(offers, loaded, updateOfferOnList(offer(1), 80, 'Hi', 'HOURLY')).pending.list;
  expect(listed).toMatchObject({ status: 'BID', offerType: 'bid_sent', bidValue: 80, message: 'Hi', chargeType: 'HOURLY' });
  // Compares instants, because the stored text is in local time. A missing date would parse to NaN
  // and fail the test.
  expect(Date.parse(listed?.expiresAt ?? '')).toBe(Date.parse('2024-05-03T12:00:00Z'));
});

test('the accepted list has its own pages and loading flags', () => {
  // Page 2 is loading, so loadingMore is set and loading stays false.
  const state = stateAfter(offers, loaded, page(1, [offer(6)], { type: 'accepted', total: 1 }), updateLoading(true, 'accepted', 2));
  expect(state.accepted).toMatchObject({ list: [{ id: 6 }], loading: false, loadingMore: true });
  expect(state.pending).toMatchObject({ list: [{ id: 1 }, { id: 2 }], total: 5, loadingMore: false });
});

test('an offer repeated on a later page replaces the old entry', () => {
  // Offer 2 keeps its place in the list but takes the fields of the later page.
  const { list } = stateAfter(offers, loaded, page(2, [offer(2, { expired: true }), offer(3)])).pending;
  expect(list.map(({ id, expired }) => [id, expired])).toEqual([
    [1, undefined],
    [2, true],
    [3, undefined],
  ]);
});

test('the total never falls below 0', () => {
  // The total starts at 0 here, so removing an offer would otherwise give -1.
  expect(stateAfter(offers, removeFromOfferList(offer(1))).pending.total).toBe(0);
});
