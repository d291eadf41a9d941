import { useState } from 'react';
import { refreshContractor } from '../../../actions/contractor';
import { makeBid } from '../../../actions/marketplaceRequest';
import { getOffers } from '../../../actions/offers';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useSnackbarContext } from '../../../hooks/useSnackbarContext';
import { useT } from '../../../hooks/useT';
import { showAlert } from '../../../platform/alert';
import type { OffersState } from '../../../reducers/offers';
import type { SelectedMarketplaceRequest } from '../../../reducers/selectedMarketplaceRequest';
import { type AppThunk, useAppDispatch } from '../../../reducers/store';
import type { NewBid } from '../../../services/marketplace';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { readRequestError } from '../../../utils/requestError';

/** Sends the bid and leads to the congratulations. A refused one leaves everything as it is, to be changed and sent again. */
export function useSendBid() {
  const t = useT();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { openSnackbar } = useSnackbarContext();
  const [isPersonalInfoRefused, setIsPersonalInfoRefused] = useState(false);

  // Whether this is a first bid is read off the lists.
  useMountEffect(() => {
    dispatch(loadMissingLists());
  });

  const sendBid = async (offer: SelectedMarketplaceRequest, bid: NewBid) => {
    try {
      const answer = await dispatch(makeBid(offer, bid));
      const offers = await dispatch(readOffers());
      const congratulate = () =>
        navigate({ stack: 'MarketplaceStack', screen: 'MarketplaceCongratsBidScreen' }, { ...answer, ...standingAfterBid(offers) });
      if (!close(congratulate)) openSnackbar({ type: 'success', message: t('marketplaceOffers.instantBids.card.bidSent') });
      dispatch(refreshContractor());
    } catch (error) {
      tellFailure(error);
    }
  };

  const tellFailure = (error: unknown) => {
    const { message, body } = readRequestError(error) ?? {};
    const { unauthorizedReason } = (body ?? {}) as { unauthorizedReason?: string };
    if (unauthorizedReason === 'containsPersonalInfo') return setIsPersonalInfoRefused(true);
    if (message) return openSnackbar({ type: 'error', message });
    logError(error);
    showAlert({ title: t('problems.error.title'), message: t('generalError'), buttons: [{ id: 'ok', label: t('ok') }] });
  };

  return { sendBid, isPersonalInfoRefused, closeRefusal: () => setIsPersonalInfoRefused(false) };
}

const loadMissingLists = (): AppThunk => async (dispatch, getState) => {
  for (const type of ['pending', 'accepted'] as const) {
    const { isLoaded, loading } = getState().offers[type];
    if (!isLoaded && !loading) dispatch(getOffers(type));
  }
};

const readOffers = (): AppThunk<OffersState> => async (_, getState) => getState().offers;

/** Without both lists nobody knows whether it was the first bid: then it counts as a later one. */
export function standingAfterBid({ pending, accepted }: Pick<OffersState, 'pending' | 'accepted'>) {
  const bids = pending.list.filter(({ bidValue }) => bidValue);
  return {
    pendingOffersCount: pending.list.filter(({ expired }) => !expired).length,
    isFirstBid: pending.isLoaded && accepted.isLoaded && accepted.list.length === 0 && bids.length <= 1,
  };
}
