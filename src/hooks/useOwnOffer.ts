import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { getDetailedRequest, isUnavailable } from '../actions/marketplaceRequest';
import type { SelectedMarketplaceRequest } from '../reducers/selectedMarketplaceRequest';
import { useAppDispatch, useAppSelector } from '../reducers/store';
import { useGenericModal } from './useGenericModal';
import { useOnFocus } from './useOnFocus';
import { useT } from './useT';

type OwnOffer = {
  /** Absent while it is being loaded. */
  offer?: SelectedMarketplaceRequest & { id: number };
  hasFailed: boolean;
  load: () => Promise<void>;
};

type OwnOfferOptions = {
  isFromListScreen?: boolean;
  /** The screen before has just loaded it. */
  isLoaded?: boolean;
  /** Another value is another visit, which loads it anew. */
  visit?: unknown;
};

/**
 * Keeps a screen with the offer that it was opened for. A push message may open another one over it:
 * back in front, the screen loads its own again.
 */
export function useOwnOffer(
  offerId: number | string | undefined,
  { isFromListScreen, isLoaded = false, visit }: OwnOfferOptions = {},
): OwnOffer {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { openModal, closeModal } = useGenericModal();
  const selected = useAppSelector((state) => state.selectedMarketplaceRequest);
  const [hasFailed, setHasFailed] = useState(false);
  const [loadedVisit, setLoadedVisit] = useState<unknown>(isLoaded ? visit : noVisit);
  const isOwn = selected.id !== null && String(selected.id) === String(offerId);

  const tellItIsGone = () =>
    openModal({
      icon: 'info',
      title: t('offerNotFoundModal.title'),
      description: t('offerNotFoundModal.text'),
      blockBackdropPress: true,
      buttons: [
        {
          label: t('ok').toUpperCase(),
          textProps: { color: 'main' },
          action: () => {
            closeModal();
            // A screen of which nothing is left to see may have gone by itself.
            if (navigation.isFocused()) navigation.goBack();
          },
        },
      ],
    });

  const load = async () => {
    setHasFailed(offerId === undefined);
    setLoadedVisit(visit);
    if (offerId === undefined) return tellItIsGone();
    try {
      await dispatch(getDetailedRequest(offerId, isFromListScreen));
    } catch (error) {
      setHasFailed(true);
      if (isUnavailable(error)) tellItIsGone();
    }
  };
  useOnFocus(() => {
    if (!isOwn || loadedVisit !== visit) load();
  }, visit);

  return { offer: isOwn ? (selected as OwnOffer['offer']) : undefined, hasFailed, load };
}

const noVisit = Symbol('not loaded yet');
