import { useNavigation } from '@react-navigation/native';
import { refreshContractor } from '../../../actions/contractor';
import { useAppDispatch } from '../../../reducers/store';
import { deviceEvents } from '../../../utils/deviceEvents';

/** Back from Stripe, where the payout account may have changed: the next visit shows how it stands now. */
export function useLeavePayments() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return () => {
    dispatch(refreshContractor());
    // A push message may have brought them back, to another screen.
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    else deviceEvents.emit('ReloadPayoutData');
  };
}
