import { useNavigation } from '@react-navigation/native';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { redirectToLink } from '../../../services/magicLinks';
import { fetchStripeLoginLink } from '../../../services/payoutAccount';
import { logError } from '../../../utils/logError';
import { readRequestError } from '../../../utils/requestError';

/** Opens the cleaner's Stripe account. Each press requests a new link, because a link works only once and for a short time. */
export function useStripeLogin() {
  const t = useT();
  const navigation = useNavigation();
  const [isLoading, whileOpening] = useSending();

  const openStripe = async (afterOpening: () => void) => {
    try {
      const link = await fetchStripeLoginLink();
      if (!link) throw new Error('The answer has no link to Stripe');
      // After a log-out, the next cleaner could open this account.
      if (navigation.isFocused()) await redirectToLink(link, true, afterOpening);
    } catch (error) {
      // A failed request has already shown its message.
      logError(error, readRequestError(error) ? {} : { userMessage: t('generalError') });
    }
  };
  return { isLoading, open: (afterOpening: () => void) => whileOpening(() => openStripe(afterOpening)) };
}
