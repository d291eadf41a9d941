import { markOfferAsRead, removeFromOfferList, updateOfferOnList } from '../reducers/offers';
import {
  cleanSelectedMarketplaceRequest,
  type SelectedMarketplaceRequest,
  setSelectedRequest,
  updateBiddingInfo,
  updateLoading,
  updateSendingBid,
} from '../reducers/selectedMarketplaceRequest';
import type { AppThunk } from '../reducers/store';
import { type BidAnswer, fetchOffer, fetchSalesTax, type NewBid, type OfferAnswer, postBid, postRejection } from '../services/marketplace';
import { failureMessage } from '../services/requestErrors';
import { deviceEvents } from '../utils/deviceEvents';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';
import { isGone, isOutdated } from '../utils/requestError';
import { sendOnce } from '../utils/sendOnce';
import { showSnackbar } from '../utils/snackbar';
import { bidding, getOffers, refreshOffers, updateUnreadOffersCount } from './offers';

export const UNAVAILABLE_OFFER = 'UNAVAILABLE_OFFER';

const startLoad = newestWins();

/** Ids of offers with a bid in flight. */
const sendingBids = new Set<number>();

/**
 * Loads an offer and selects it. Throws if it can't be loaded or is gone, unless the load is stale. From a list, the cleaner can also open
 * an offer that has ended.
 */
export const getDetailedRequest =
  (requestId: number | string, isFromListScreen = false): AppThunk =>
  async (dispatch, getState) => {
    const isNewest = startLoad();
    dispatch(cleanSelectedMarketplaceRequest());
    dispatch(updateLoading(true));
    try {
      // Loading an offer is also a change: the server marks it as read.
      const request = await bidding.change(() => bidding.read(() => fetchOffer(requestId))).catch(undefinedIfGone);
      if (!isNewest()) return;
      const isShown = request !== undefined && isAvailable(request, isFromListScreen);
      // If the list shows the offer differently, the list is outdated.
      const listed = getState().offers.pending.list.find(({ id }) => id === Number(requestId));
      if (listed && (!isShown || listed.offerType !== request.offerType)) {
        dispatch(getOffers());
        if (request?.offerType === 'accepted') dispatch(getOffers('accepted'));
      }
      if (!isShown) {
        deviceEvents.emit('RefreshHomeInfo');
        throw new Error(UNAVAILABLE_OFFER);
      }
      // If the offer is on a page that isn't loaded, only the server knows whether it was unread.
      if (request.status === 'PENDING') dispatch(listed ? markOfferAsRead(request) : updateUnreadOffersCount());
      dispatch(setSelectedRequest(request));
      dispatch(updateSendingBid(sendingBids.has(request.id)));
    } catch (error) {
      if (!isNewest()) return;
      dispatch(updateLoading(false));
      if (!isUnavailable(error)) showSnackbar({ message: failureMessage(error) });
      throw error;
    }
  };

const undefinedIfGone = (error: unknown) => {
  if (!isGone(error)) throw error;
  return undefined;
};

export const isUnavailable = (error: unknown) => error instanceof Error && error.message === UNAVAILABLE_OFFER;

const isRejected = ({ status }: OfferAnswer) => status === 'REJECTED' || status === 'CANCELED';

function isAvailable(request: OfferAnswer, isFromListScreen: boolean) {
  const { offerType, bidValue, marketplaceSearchRequestStatus } = request;
  if (isRejected(request)) return false;
  const isOwnBid = offerType === 'accepted' || ((offerType === 'lost' || offerType === 'expired') && Boolean(bidValue));
  const isOver = marketplaceSearchRequestStatus === 'COMPLETED' || marketplaceSearchRequestStatus === 'EXPIRED';
  return isOwnBid || isFromListScreen || !isOver;
}

/** Changes an offer. Refreshes the home screen even after a failure, because only the response may have been lost. */
const changeOffer = <Answer>(send: () => Promise<Answer>) => bidding.change(send).finally(() => deviceEvents.emit('RefreshHomeInfo'));

type BiddableRequest = Pick<SelectedMarketplaceRequest, 'id' | 'status' | 'offerType'>;

/** Sends a bid. Throws if the server refuses it; the caller shows the reason. */
export const makeBid =
  (request: BiddableRequest, bid: NewBid): AppThunk<BidAnswer> =>
  async (dispatch, getState) => {
    const { id, status, offerType } = request;
    if (id === null || status === null) throw new Error('There is no offer to bid on');
    // A push message may open another offer while the request is in flight.
    const isSelected = () => getState().selectedMarketplaceRequest.id === id;
    sendingBids.add(id);
    if (isSelected()) dispatch(updateSendingBid(true));
    try {
      const send = () =>
        sendOnce(
          `bid on ${id}`,
          () => postBid(id, bid),
          async () => isBid(await fetchOffer(id), bid) && {},
          bid,
        );
      const answer = await changeOffer(send);
      if (isSelected()) dispatch(updateBiddingInfo(bid.price, bid.message, bid.chargeType));
      dispatch(updateOfferOnList({ id, status, offerType }, bid.price, bid.message, bid.chargeType));
      return answer;
    } finally {
      sendingBids.delete(id);
      if (isSelected()) dispatch(updateSendingBid(false));
    }
  };

/** Whether the offer already has this bid. */
const isBid = (offer: OfferAnswer, { price, chargeType, message }: NewBid) =>
  Number(offer.bidValue) === Number(price) && offer.chargeType === chargeType && (offer.message ?? '') === message;

/** Refreshes the lists after a decision by the host. Also clears the open offer, so that its screen loads it again. */
export const catchUp =
  (id: number): AppThunk =>
  async (dispatch, getState) => {
    if (getState().selectedMarketplaceRequest.id === id) dispatch(cleanSelectedMarketplaceRequest());
    dispatch(refreshOffers('pending'));
    dispatch(refreshOffers('accepted'));
  };

/** Reloads the open offer, because the host may have decided. If that fails, the offer stays as it was. */
export const refreshOffer =
  (id: number): AppThunk =>
  async (dispatch, getState) => {
    const request = await bidding.read(() => fetchOffer(id)).catch(undefinedIfGone);
    if (getState().selectedMarketplaceRequest.id !== id) return;
    if (!request || isRejected(request)) return void dispatch(catchUp(id));
    dispatch(setSelectedRequest(request));
    dispatch(updateSendingBid(sendingBids.has(id)));
  };

/** Returns the sales tax on the amount that the cleaner receives, or -1 if it can't be calculated. */
export const calculateTaxes =
  (amount: number | string, propertyId: number): AppThunk<number> =>
  () =>
    fetchSalesTax(propertyId, amount).catch((error) => {
      logError(error);
      return -1;
    });

/** Rejects an offer, or cancels the bid on it. If the request fails, shows a message and throws. */
export const rejectRequest =
  (request: Pick<OfferAnswer, 'id' | 'offerType'>, reason: string | null = null): AppThunk =>
  async (dispatch, getState) => {
    const send = () =>
      sendOnce(
        `rejection of ${request.id}`,
        () => postRejection(request.id, reason),
        async () => isRejected(await fetchOffer(request.id)),
      );
    await changeOffer(send).catch((error) => {
      if (isOutdated(error)) dispatch(catchUp(request.id));
      throw error;
    });
    dispatch(removeFromOfferList(request));
    // The following offers have moved up. Reload the last loaded page, or the next one would skip an offer.
    const { page, lastPage, loading } = getState().offers.pending;
    if (!loading && page < lastPage) dispatch(getOffers('pending', page));
  };
