import { useState } from 'react';
import { redirectToLink } from '../../../services/magicLinks';
import { fetchStripeLoginLink } from '../../../services/payoutAccount';
import { logError } from '../../../utils/logError';

/** Leads to the cleaner's account at Stripe. The link signs in whoever has it, once. */
export function useStripeLogin() {
  const [link, setLink] = useState<string>();
  const [isLoading, setIsLoading] = useState(false);

  const prepare = async (): Promise<string | undefined> => {
    setIsLoading(true);
    const loaded = (await fetchStripeLoginLink().catch(logError)) || undefined;
    setLink(loaded);
    setIsLoading(false);
    return loaded;
  };

  const open = async (afterOpening: () => void): Promise<void> => {
    const address = link ?? (await prepare());
    if (!address) return;
    await redirectToLink(address, true, () => {
      setLink(undefined);
      afterOpening();
    });
  };

  return { isLoading, prepare, open };
}
