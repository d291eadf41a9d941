import { useNavigation } from '@react-navigation/native';
import { refreshOffer } from '../../../actions/marketplaceRequest';
import { useDeviceEvent } from '../../../hooks/useDeviceEvent';
import { useOnReturn } from '../../../hooks/useOnReturn';
import { useAppDispatch } from '../../../reducers/store';
import { logError } from '../../../utils/logError';

/** Reloads the offer after a push message and when the cleaner returns to it, because the host may have decided on the bid. */
export function useHostsDecision(offerId: number | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const refresh = () => {
    if (offerId && navigation.isFocused()) dispatch(refreshOffer(offerId)).catch(logError);
  };
  useOnReturn(refresh);
  useDeviceEvent('RefreshOffersAndBids', refresh);
}
