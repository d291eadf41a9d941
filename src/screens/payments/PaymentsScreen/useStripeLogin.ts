import { useState } from 'react';
import { redirectToLink } from '../../../services/magicLinks';
import { fetchStripeLoginLink } from '../../../services/payoutAccount';
import { logError } from '../../../utils/logError';

/** Leads to the cleaner's account at Stripe. The link signs in whoever has it, once and not for long: each press asks for its own. */
export function useStripeLogin() {
  const [isLoading, setIsLoading] = useState(false);

  const open = async (afterOpening: () => void): Promise<void> => {
    setIsLoading(true);
    const link = await fetchStripeLoginLink().catch(logError);
    if (link) await redirectToLink(link, true, afterOpening);
    setIsLoading(false);
  };
  return { isLoading, open };
}
