import { openUrl } from '../utils/openUrl';
import { LINKS } from '../utils/requirements/cantBid';
import { useRefreshAfterBrowser } from './useRefreshAfterBrowser';

/** Returns a function that opens Stripe's support page for disabled accounts. */
export function useContactStripe(setLoading?: (isLoading: boolean) => void) {
  const refreshAfterBrowser = useRefreshAfterBrowser(setLoading);
  return async () => {
    if (await openUrl(LINKS.disabledPayments)) refreshAfterBrowser(1000);
  };
}
