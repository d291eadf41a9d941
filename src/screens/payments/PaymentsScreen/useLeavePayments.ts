import { useNavigation } from '@react-navigation/native';
import { refreshContractor } from '../../../actions/contractor';
import { useAppDispatch } from '../../../reducers/store';
import { deviceEvents } from '../../../utils/deviceEvents';

/**
 * Returns a function to call after a visit to Stripe, where the payout account may have changed. Closes the screen if possible, or else
 * reloads the account.
 */
export function useLeavePayments() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return () => {
    dispatch(refreshContractor());
    // The cleaner may have returned through a push message, which opened another screen.
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    else deviceEvents.emit('ReloadPayoutData');
  };
}
