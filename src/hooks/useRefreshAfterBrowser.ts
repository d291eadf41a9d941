import { refreshContractorAfterBrowser } from '../actions/contractor';
import { useAppDispatch } from '../reducers/store';

/** After a web page on which the cleaner's own record changes: asks to load it again. `setLoading` shows the screen's own loader meanwhile. */
export function useRefreshAfterBrowser(setLoading?: (isLoading: boolean) => void) {
  const dispatch = useAppDispatch();
  return (delay: number) => dispatch(refreshContractorAfterBrowser(delay, setLoading));
}
