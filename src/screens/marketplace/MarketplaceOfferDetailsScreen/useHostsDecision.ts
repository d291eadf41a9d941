import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { refreshOffer } from '../../../actions/marketplaceRequest';
import { useOnReturn } from '../../../hooks/useOnReturn';
import { useAppDispatch } from '../../../reducers/store';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';

/** Nobody works at a bid that has been decided on: the offer is read again with a push message, and for who comes back to it. */
export function useHostsDecision(offerId: number | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const refresh = () => {
    if (offerId && navigation.isFocused()) dispatch(refreshOffer(offerId)).catch(logError);
  };
  // From the conversation with its host, say.
  useOnReturn(refresh);
  const follow = useEffectEvent(refresh);
  useEffect(() => deviceEvents.on('RefreshOffersAndBids', () => follow()), []);
}
