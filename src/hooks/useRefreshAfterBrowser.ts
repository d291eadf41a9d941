import { refreshContractor } from '../actions/contractor';
import { useAppDispatch } from '../reducers/store';
import { askToRefresh } from '../utils/refreshAlert';

/** After a web page on which the cleaner's own record changes: asks to load it again. `setLoading` shows the screen's own loader meanwhile. */
export function useRefreshAfterBrowser(setLoading?: (isLoading: boolean) => void) {
  const dispatch = useAppDispatch();
  return (delay: number) =>
    askToRefresh(delay, async () => {
      setLoading?.(true);
      await dispatch(refreshContractor());
      setLoading?.(false);
    });
}
