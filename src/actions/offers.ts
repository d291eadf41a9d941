import { updateAreInstantBidsEnabled, updateCanInstantBid } from '../reducers/contractor';
import { reportFailedOffers, setOffers, updateLoading, updateUnreadOffersCountOnly } from '../reducers/offers';
import type { AppThunk } from '../reducers/store';
import { fetchOffers, fetchUnreadOffersCount } from '../services/marketplace';
import { oneAtATimeUntilLogOut } from '../utils/inTurn';
import { newestWins, upToDate } from '../utils/latest';
import { logError } from '../utils/logError';
import { readOn } from '../utils/readOn';
import { readShown } from '../utils/readShown';

export type OfferListType = 'pending' | 'accepted';

const startLoad = { pending: newestWins(), accepted: newestWins() };

/**
 * Prevents stale loads of offers, bids and the settings of instant bids. Wrap changes in `change`, or a load in flight may undo them on the
 * screen.
 */
export const bidding = upToDate();

/** Loads one page of a list. The first page restarts the list, and drops later pages in flight. The list shows failures. */
export const getOffers =
  (type: OfferListType = 'pending', page = 1): AppThunk =>
  async (dispatch, getState) => {
    const isNewest = startLoad[type]();
    dispatch(updateLoading(true, type, page));
    try {
      // Only pending offers can disappear from earlier pages.
      const knownTotal = type === 'pending' && page > 1 ? getState().offers.pending.total : 0;
      const [answer, before] = await readOn((number) => bidding.read(() => fetchOffers(type, number)), page, knownTotal);
      const { currentPage, canInstantBid = false, areInstantBidsEnabled = false, ...list } = answer;
      if (!isNewest()) return;
      if (type === 'pending') {
        dispatch(updateCanInstantBid(canInstantBid));
        dispatch(updateAreInstantBidsEnabled(areInstantBidsEnabled));
      }
      dispatch(setOffers({ ...list, offers: [...(before?.offers ?? []), ...list.offers], type, page: currentPage }));
    } catch (error) {
      logError(error);
      if (isNewest()) dispatch(reportFailedOffers({ type }));
    } finally {
      if (isNewest() || page > 1) dispatch(updateLoading(false, type, page));
    }
  };

/** A refresh and the next page would drop each other's response, so they run one after the other. */
const inTurn = { pending: oneAtATimeUntilLogOut(), accepted: oneAtATimeUntilLogOut() };

/** Reloads the loaded pages and replaces them together, so that the cleaner keeps their place. */
export const refreshOffers =
  (type: OfferListType): AppThunk =>
  (dispatch, getState) =>
    inTurn[type](async () => {
      const { page } = getState().offers[type];
      if (page === 1) return dispatch(getOffers(type));
      const isNewest = startLoad[type]();
      dispatch(updateLoading(true, type, 1));
      const loadAll = () => readShown((number) => fetchOffers(type, number), page, isNewest);
      const answers = await bidding.read(loadAll).catch(logError);
      if (!isNewest()) return;
      if (!answers) dispatch(reportFailedOffers({ type }));
      for (const { currentPage, ...list } of answers ?? []) dispatch(setOffers({ ...list, type, page: currentPage }));
      dispatch(updateLoading(false, type, 1));
    });

/** Loads the next page, unless there is none or the list is already loading. */
export const getMoreOffers =
  (type: OfferListType): AppThunk =>
  (dispatch, getState) =>
    inTurn[type](async () => {
      const { page, lastPage, loading, loadingMore } = getState().offers[type];
      if (page < lastPage && !loading && !loadingMore) await dispatch(getOffers(type, page + 1));
    });

export const updateUnreadOffersCount = (): AppThunk => async (dispatch) => {
  const count = await bidding.read(fetchUnreadOffersCount).catch(logError);
  if (typeof count === 'number') dispatch(updateUnreadOffersCountOnly(count));
};
