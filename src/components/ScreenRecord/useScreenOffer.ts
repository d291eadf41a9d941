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
  /** Each new value is another visit, which loads the offer anew; without one it is taken as the screen before has loaded it. */
  visit?: unknown;
  /** A form doesn't open without its offer, nor for one that is over. Once it has, what is typed stays. */
  isForm?: boolean;
};

/** For the screens of one marketplace offer, over which a push message may open another. */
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
  // The store may hold the offer from an earlier look at it.
  const isBegun = useRef(isForm && !visit);

  // A screen of which nothing is left to see may have gone by itself.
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
        // Who has gone on meanwhile needs no notice, nor a button that closes it.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => startVisit(), [visit]);

  /** Absent until it has been loaded; then as it was last seen, also while the store holds another. */
  const offer = item.id === screenId ? (item as SelectedMarketplaceRequest & { id: number }) : undefined;
  return { offer, isInStore, cover };
}
