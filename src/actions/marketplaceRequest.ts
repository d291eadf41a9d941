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

/** The message of the error for an offer that can't be shown any more. */
export const UNAVAILABLE_OFFER = 'UNAVAILABLE_OFFER';

const startLoad = newestWins();

/** The offers whose bid is on its way. */
const sendingBids = new Set<number>();

/**
 * Opens one offer. It fails when that can't be loaded, or is gone; of an older load nobody hears any more.
 * What a list still shows can be opened from there even when its time is over.
 */
export const getDetailedRequest =
  (requestId: number | string, isFromListScreen = false): AppThunk =>
  async (dispatch, getState) => {
    const isNewest = startLoad();
    dispatch(cleanSelectedMarketplaceRequest());
    dispatch(updateLoading(true));
    try {
      // The platform counts it as read from then on.
      const request = await bidding.change(() => bidding.read(() => fetchOffer(requestId))).catch(whereGone);
      if (!isNewest()) return;
      const isShown = request !== undefined && isAvailable(request, isFromListScreen);
      // Where the list shows it otherwise, the list is out of date.
      const listed = getState().offers.pending.list.find(({ id }) => id === Number(requestId));
      if (listed && (!isShown || listed.offerType !== request.offerType)) {
        dispatch(getOffers());
        if (request?.offerType === 'accepted') dispatch(getOffers('accepted'));
      }
      if (!isShown) {
        deviceEvents.emit('RefreshHomeInfo');
        throw new Error(UNAVAILABLE_OFFER);
      }
      // Whether one on a later page was read before, only the platform knows.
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

const whereGone = (error: unknown) => {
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

/** The home screen shows offers too. It looks again in any case: only the answer may have got lost. */
const changeOffer = <Answer>(send: () => Promise<Answer>) => bidding.change(send).finally(() => deviceEvents.emit('RefreshHomeInfo'));

type BiddableRequest = Pick<SelectedMarketplaceRequest, 'id' | 'status' | 'offerType'>;

/** Fails with the platform's refusal, of which the caller tells. */
export const makeBid =
  (request: BiddableRequest, bid: NewBid): AppThunk<BidAnswer> =>
  async (dispatch, getState) => {
    const { id, status, offerType } = request;
    if (id === null || status === null) throw new Error('There is no offer to bid on');
    // Meanwhile a push message may open another.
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

/** Whether the offer has the very bid that was sent. */
const isBid = (offer: OfferAnswer, { price, chargeType, message }: NewBid) =>
  Number(offer.bidValue) === Number(price) && offer.chargeType === chargeType && (offer.message ?? '') === message;

/** The host has decided meanwhile: the lists are loaded anew in their place, and the offer too, where it is still to be seen. */
export const catchUp =
  (id: number): AppThunk =>
  async (dispatch, getState) => {
    if (getState().selectedMarketplaceRequest.id === id) dispatch(cleanSelectedMarketplaceRequest());
    dispatch(refreshOffers('pending'));
    dispatch(refreshOffers('accepted'));
  };

/** The open offer as it is by now: the host may decide while the cleaner looks at it. Without an answer it stays as it was. */
export const refreshOffer =
  (id: number): AppThunk =>
  async (dispatch, getState) => {
    const request = await bidding.read(() => fetchOffer(id)).catch(whereGone);
    if (getState().selectedMarketplaceRequest.id !== id) return;
    if (!request || isRejected(request)) return void dispatch(catchUp(id));
    dispatch(setSelectedRequest(request));
    dispatch(updateSendingBid(sendingBids.has(id)));
  };

/** The sales tax on what the cleaner receives; -1 when it can't be worked out. */
export const calculateTaxes =
  (amount: number | string, propertyId: number): AppThunk<number> =>
  () =>
    fetchSalesTax(propertyId, amount).catch((error) => {
      logError(error);
      return -1;
    });

/** Rejects an offer, or cancels the bid on it. Fails with the request, of which the cleaner has been told. */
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
    // The offers behind it have moved up: without them the next page would begin one too late.
    const { page, lastPage, loading } = getState().offers.pending;
    if (!loading && page < lastPage) dispatch(getOffers('pending', page));
  };
