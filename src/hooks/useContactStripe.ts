import { openUrl } from '../utils/openUrl';
import { LINKS } from '../utils/requirements/cantBid';
import { useRefreshAfterBrowser } from './useRefreshAfterBrowser';

/** Opens the page where Stripe's people can be asked about a disabled account. */
export function useContactStripe(setLoading?: (isLoading: boolean) => void) {
  const refreshAfterBrowser = useRefreshAfterBrowser(setLoading);
  return async () => {
    if (await openUrl(LINKS.disabledPayments)) refreshAfterBrowser(1000);
  };
}
