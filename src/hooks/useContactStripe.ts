import { links } from '../platform/links';
import { logError } from '../utils/logError';
import { useRefreshAfterBrowser } from './useRefreshAfterBrowser';
import { useT } from './useT';

/** Opens the page where Stripe's people can be asked about a disabled account. */
export function useContactStripe(setLoading?: (isLoading: boolean) => void) {
  const t = useT();
  const refreshAfterBrowser = useRefreshAfterBrowser(setLoading);
  return () =>
    links.open(t('marketplaceFlow.bidding.fixStripe.stripeLink')).then(() => {
      refreshAfterBrowser(1000);
    }, logError);
}
