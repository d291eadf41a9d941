import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { refreshContractorQuietly } from '../../../actions/contractor';
import { catchUp, makeBid } from '../../../actions/marketplaceRequest';
import { getOffers } from '../../../actions/offers';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useT } from '../../../hooks/useT';
import { showAlert } from '../../../platform/alert';
import type { OffersState } from '../../../reducers/offers';
import { cleanSelectedMarketplaceRequest, type SelectedMarketplaceRequest } from '../../../reducers/selectedMarketplaceRequest';
import { type AppThunk, useAppDispatch } from '../../../reducers/store';
import type { NewBid } from '../../../services/marketplace';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { isOutdated, isRefusal, readRequestError } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';

/** Sends the bid and opens the congratulations. After a refusal, the form stays as it is for another try. */
export function useSendBid() {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const close = useCloseScreen();
  const [isPersonalInfoRefused, setIsPersonalInfoRefused] = useState(false);

  // The lists are needed to find out whether this is the first bid.
  useMountEffect(() => {
    dispatch(loadMissingLists());
  });

  // An outdated offer is reloaded only when the screen closes, so that the typed bid stays until then.
  const outdated = useRef<number>(undefined);
  useEffect(
    () => () => {
      if (outdated.current) dispatch(catchUp(outdated.current));
    },
    [dispatch],
  );

  const sendBid = async (offer: SelectedMarketplaceRequest, bid: NewBid) => {
    try {
      const answer = await dispatch(makeBid(offer, bid));
      outdated.current = undefined;
      const offers = await dispatch(readOffers());
      const params = { offerId: offer.id, ...answer, ...standingAfterBid(offers) };
      const congratulate = () => navigate({ stack: 'MarketplaceStack', screen: 'MarketplaceCongratsBidScreen' }, params);
      const isCongratulated = close(congratulate);
      if (!isCongratulated) {
        showSnackbar({ type: 'success', message: about(offer, t('marketplaceOffers.instantBids.card.bidSent')) });
        dispatch(forgetOpenOffer(offer.id));
      }
      dispatch(refreshContractorQuietly());
    } catch (error) {
      tellFailure(offer, error);
    }
  };

  /** Adds the host's name, because the cleaner may be looking at another offer. */
  const about = ({ hostName: name }: SelectedMarketplaceRequest, text: string) =>
    `${t('withColon', { label: t('marketplaceFlow.details.bidFor', { name }) })} ${text}`;

  /** Shows why the bid failed. If the cleaner's message contains personal data, a dialog opens once this screen is focused. */
  const tellFailure = (offer: SelectedMarketplaceRequest, error: unknown) => {
    const { message, body } = readRequestError(error) ?? {};
    const { unauthorizedReason } = (body ?? {}) as { unauthorizedReason?: string };
    const isPersonalInfo = unauthorizedReason === 'containsPersonalInfo';
    const reason = isPersonalInfo ? t('ConversationScreen.notShareShort') : message;
    if (!reason) logError(error);
    setIsPersonalInfoRefused(isPersonalInfo);
    const isOver = isOutdated(error) && !isPersonalInfo;
    // After a lost response, the host may have the bid.
    if (isOver || !isRefusal(error)) outdated.current = offer.id ?? undefined;
    // The cleaner may have been suspended.
    if (isOver) dispatch(refreshContractorQuietly());
    if (!navigation.isFocused()) return showSnackbar({ type: 'error', message: about(offer, reason ?? t('generalError')) });
    if (isPersonalInfo) return;
    if (message) return showSnackbar({ type: 'error', message });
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

/** Removes the offer from the store. The details, which may be open beneath, then reload it with the bid. */
const forgetOpenOffer =
  (id: number | null): AppThunk =>
  async (dispatch, getState) => {
    if (getState().selectedMarketplaceRequest.id === id) dispatch(cleanSelectedMarketplaceRequest());
  };

const readOffers = (): AppThunk<OffersState> => async (_, getState) => getState().offers;

/** Returns the number of open offers, and whether this was the first bid. Unless both lists are loaded, it doesn't count as the first. */
export function standingAfterBid({ pending, accepted }: Pick<OffersState, 'pending' | 'accepted'>) {
  const bids = pending.list.filter(({ bidValue }) => bidValue);
  return {
    pendingOffersCount: pending.list.filter(({ expired }) => !expired).length,
    isFirstBid: pending.isLoaded && accepted.isLoaded && accepted.list.length === 0 && bids.length <= 1,
  };
}
