import { links } from '../platform/links';
import { logError } from '../utils/logError';
import { LINKS } from '../utils/requirements/cantBid';
import { useRefreshAfterBrowser } from './useRefreshAfterBrowser';
import { useT } from './useT';

/** Opens the page where Stripe's people can be asked about a disabled account. */
export function useContactStripe(setLoading?: (isLoading: boolean) => void) {
  const refreshAfterBrowser = useRefreshAfterBrowser(setLoading);
  const t = useT();
  return () =>
    links.open(LINKS.disabledPayments).then(
      () => {
        refreshAfterBrowser(1000);
      },
      (error) => logError(error, { userMessage: t('generalError') }),
    );
}
