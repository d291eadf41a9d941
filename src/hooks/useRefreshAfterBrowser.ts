import { refreshContractorAfterBrowser } from '../actions/contractor';
import { useAppDispatch } from '../reducers/store';

/**
 * Returns a function to call after opening a web page that may change the cleaner's record. After `delay` milliseconds, it shows an alert
 * and reloads the record. `setLoading` controls the screen's own loading indicator.
 */
export function useRefreshAfterBrowser(setLoading?: (isLoading: boolean) => void) {
  const dispatch = useAppDispatch();
  return (delay: number) => dispatch(refreshContractorAfterBrowser(delay, setLoading));
}
