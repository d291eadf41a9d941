import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getDetailedRequest, isUnavailable } from '../../actions/marketplaceRequest';
import { useGenericModal } from '../../hooks/useGenericModal';
import { useT } from '../../hooks/useT';
import { cleanSelectedMarketplaceRequest, type SelectedMarketplaceRequest } from '../../reducers/selectedMarketplaceRequest';
import { useAppDispatch, useAppSelector } from '../../reducers/store';
import { useScreenRecord } from './useScreenRecord';

type ScreenOfferOptions = {
  isFromListScreen?: boolean;
  /** Reloads the offer whenever this value changes. Without it, the screen uses the offer that the previous one has loaded. */
  visit?: unknown;
  /** Whether the screen is a form. It closes if the first load fails, but not later, because text may have been typed. */
  isForm?: boolean;
};

/** Returns the offer that a screen was opened for, even if a push message has opened another one on top. */
export function useScreenOffer(
  offerId: number | string | null | undefined,
  { isFromListScreen = false, visit, isForm = false }: ScreenOfferOptions,
) {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { openModal, closeModal } = useGenericModal();
  const selected = useAppSelector((state) => state.selectedMarketplaceRequest);
  const screenId = Number(offerId);
  // Whether the form has opened. With `visit`, false until the offer is loaded, because the one in the store may be outdated.
  const isBegun = useRef(isForm && !visit);

  // A form may have closed itself before the cleaner closes the dialog.
  const leave = () => navigation.isFocused() && navigation.goBack();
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
            leave();
          },
        },
      ],
    });

  const { item, isInStore, cover } = useScreenRecord<SelectedMarketplaceRequest, number | null>({
    item: selected,
    id: selected.id,
    screenId,
    reopen: async () => {
      const mayBeOver = isFromListScreen || isBegun.current;
      try {
        await dispatch(getDetailedRequest(screenId, mayBeOver));
        isBegun.current = isForm;
      } catch (error) {
        // The notice isn't needed if the cleaner has already left the screen.
        const isInFront = navigation.isFocused();
        if (isForm && !isBegun.current) leave();
        if (isUnavailable(error) && isInFront) tellItIsGone();
        throw error;
      }
    },
  });

  const startVisit = useEffectEvent(() => {
    if (visit) dispatch(cleanSelectedMarketplaceRequest());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: has to run once for each visit
  useEffect(() => startVisit(), [visit]);

  /** Undefined until it is loaded. Afterwards the last known version, even while the store holds another offer. */
  const offer = item.id === screenId ? (item as SelectedMarketplaceRequest & { id: number }) : undefined;
  return { offer, isInStore, cover };
}
