import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { refreshOffer } from '../../../actions/marketplaceRequest';
import { useOnReturn } from '../../../hooks/useOnReturn';
import { useAppDispatch } from '../../../reducers/store';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';

/** Reloads the offer after a push message and when the cleaner returns to it, because the host may have decided on the bid. */
export function useHostsDecision(offerId: number | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const refresh = () => {
    if (offerId && navigation.isFocused()) dispatch(refreshOffer(offerId)).catch(logError);
  };
  useOnReturn(refresh);
  const follow = useEffectEvent(refresh);
  useEffect(() => deviceEvents.on('RefreshOffersAndBids', () => follow()), []);
}
