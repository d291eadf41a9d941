import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { redirectToLink } from '../../../services/magicLinks';
import { fetchStripeLoginLink } from '../../../services/payoutAccount';
import { logError } from '../../../utils/logError';
import { readRequestError } from '../../../utils/requestError';

/** Leads to the cleaner's account at Stripe. The link signs in whoever has it, once and not for long: each press asks for its own. */
export function useStripeLogin() {
  const t = useT();
  const [isLoading, whileOpening] = useSending();

  const openStripe = async (afterOpening: () => void) => {
    try {
      const link = await fetchStripeLoginLink();
      if (!link) throw new Error('The answer has no link to Stripe');
      await redirectToLink(link, true, afterOpening);
    } catch (error) {
      // Of a failed request the cleaner has already been told.
      logError(error, readRequestError(error) ? {} : { userMessage: t('generalError') });
    }
  };
  return { isLoading, open: (afterOpening: () => void) => whileOpening(() => openStripe(afterOpening)) };
}
