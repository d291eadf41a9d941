/*
 * Keeps two paged offer lists, "pending" and "accepted", with counters for new offers, pending
 * bids and unread offers. Fetched pages go to the list that their type names, and the first
 * pending page also brings the server's counters. Reading, bidding and removing then adjust the
 * pending list and the counters locally until the next fetch. The counters cover offers on pages
 * that aren't loaded, so they aren't computed from the list.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import type { ChargeType, OfferAnswer, OffersAnswer } from '../services/marketplace';
import { joinPages } from './joinPages';
import { replaceFields } from './replaceFields';
import { yesOrNo } from './serverFields';

type OffersPage = Omit<OffersAnswer, 'currentPage' | 'canInstantBid' | 'areInstantBidsEnabled'> & {
  /** List of the offers: "pending" or "accepted". */
  type: string;
  page: number;
};

type Offer = Pick<OfferAnswer, 'id' | 'status' | 'offerType'>;

export const setOffers = createAction<OffersPage>('SET_OFFERS');
export const updateLoading = createAction('SET_LOADING_OFFERS', (loading: boolean, type: string, page: number) => ({
  payload: { loading, type, page },
}));
export const reportFailedOffers = createAction<{ type: string }>('OFFERS_FAILED');
export const updateUnreadOffersCountOnly = createAction('UPDATE_UNREAD_OFFERS_COUNT', (unreadOffersCount: number) => ({
  payload: { unreadOffersCount },
}));
export const markOfferAsRead = createAction('MARK_OFFER_AS_READ', (offer: Pick<Offer, 'id'>) => ({ payload: { offer } }));
/**
 * Pass the offer as it was before the bid: its status and offerType tell the reducer whether this
 * is the first bid.
 */
export const updateOfferOnList = createAction(
  'UPDATE_SINGLE_OFFER_ON_LIST',
  (offer: Offer, bidValue: number | string, message: string, chargeType: ChargeType) => ({
    payload: { offer, bidValue, message, chargeType },
  }),
);
export const removeFromOfferList = createAction('REMOVE_OFFER_FROM_LIST', (offer: Omit<Offer, 'status'>) => ({ payload: { offer } }));

type OfferList = {
  list: OfferAnswer[];
  /**
   * For the first page; loadingMore is for later pages.
   */
  loading: boolean;
  loadingMore: boolean;
  page: number;
  lastPage: number;
  /** Whether the first page is loaded, so that an empty list means no offers. */
  isLoaded: boolean;
  hasFailed: boolean;
};

export type OffersState = {
  /** All offers and bids that aren't accepted, including lost and expired ones. See `offerType`. */
  pending: OfferList & { total: number };
  accepted: OfferList;
  unreadOffersCount: number;
  pendingBidsCount: number;
  newOffersCount: number;
  hasUpdatedServiceAreas: boolean;
};

/**
 * Both lists can start from this object, because createReducer uses Immer, which copies what a
 * case changes.
 */
const emptyList: OfferList = { list: [], loading: false, loadingMore: false, page: 1, lastPage: 1, isLoaded: false, hasFailed: false };

const initialState: OffersState = {
  pending: { ...emptyList, total: 0 },
  accepted: emptyList,
  unreadOffersCount: 0,
  pendingBidsCount: 0,
  newOffersCount: 0,
  hasUpdatedServiceAreas: false,
};

export const offers = createReducer(initialState, (on) => {
  on.addCase(setOffers, (state, { payload }) => {
    const { type, page, lastPage, total, pendingBidsCount, newOffersCount, unreadOffersCount, hasUpdatedServiceAreas } = payload;
    const shown = listOf(state, type);
    // An offer that comes again on a later page takes the place of its older entry instead of
    // being listed twice.
    const list = page === 1 ? payload.offers : joinPages(shown.list, payload.offers);
    replaceFields(shown, { list, page, lastPage, isLoaded: true, hasFailed: false });
    // The total, the service areas flag and the counters are taken only from answers for the
    // pending list.
    if (type !== 'pending') return;
    state.pending.total = total;
    state.hasUpdatedServiceAreas = yesOrNo(hasUpdatedServiceAreas);
    // Later pages leave the counters alone, so scrolling doesn't change them.
    if (page === 1) replaceFields(state, { pendingBidsCount, newOffersCount, unreadOffersCount });
  });
  on.addCase(updateLoading, (state, { payload: { loading, type, page } }) => {
    const shown = listOf(state, type);
    shown[page === 1 ? 'loading' : 'loadingMore'] = loading;
    // Only a new attempt clears the failure. The end of loading keeps it, so the order of that and
    // reportFailedOffers doesn't matter.
    if (loading) shown.hasFailed = false;
  });
  on.addCase(reportFailedOffers, (state, { payload }) => {
    listOf(state, payload.type).hasFailed = true;
  });
  on.addCase(updateUnreadOffersCountOnly, (state, { payload }) => {
    state.unreadOffersCount = payload.unreadOffersCount;
  });
  on.addCase(markOfferAsRead, (state, { payload }) => {
    const listed = findPending(state, payload.offer);
    // Without this, reading an offer twice would lower the count twice.
    if (!listed || listed.read) return;
    listed.read = true;
    state.unreadOffersCount -= 1;
  });
  on.addCase(updateOfferOnList, (state, { payload: { offer, bidValue, message, chargeType } }) => {
    // A changed bid has another status. It moves no counters and keeps its expiry date.
    const isFirstBid = offer.status === 'PENDING';
    // The offer may be on a page that isn't loaded.
    if (isFirstBid && offer.offerType === 'pending') {
      state.pendingBidsCount += 1;
      state.newOffersCount -= 1;
    }
    const listed = findPending(state, offer);
    if (!listed) return;
    // These fields change with each bid, whereas the status, type and expiry below are set by the
    // first one.
    replaceFields(listed, { bidValue, message, chargeType });
    if (isFirstBid) replaceFields(listed, { status: 'BID', offerType: 'bid_sent', expiresAt: dayjs().add(2, 'day').format() });
  });
  on.addCase(removeFromOfferList, (state, { payload: { offer } }) => {
    // The offerType passed in decides, since the offer may not be listed. A bid that was sent
    // lowers pendingBidsCount, for example from 2 to 1.
    const counter = offer.offerType === 'bid_sent' ? 'pendingBidsCount' : 'newOffersCount';
    state[counter] = Math.max(0, state[counter] - 1);
    // Has to run before the offer is filtered out below, because `read` comes from the listed
    // entry. An unlisted offer gives undefined, which isn't false, so the unread count stays.
    if (findPending(state, offer)?.read === false) state.unreadOffersCount = Math.max(0, state.unreadOffersCount - 1);
    state.pending.list = state.pending.list.filter(({ id }) => id !== offer.id);
    state.pending.total = Math.max(0, state.pending.total - 1);
  });
});

/**
 * Any type other than "pending" selects the accepted list. The result is part of the state, so the
 * cases change the state through it.
 */
const listOf = ({ pending, accepted }: OffersState, type: string): OfferList => (type === 'pending' ? pending : accepted);

/**
 * Gives undefined for an offer that isn't in the loaded part of the pending list.
 */
const findPending = ({ pending }: OffersState, offer: Pick<Offer, 'id'>) => pending.list.find(({ id }) => id === offer.id);
