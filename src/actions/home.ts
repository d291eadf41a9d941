import { updateShouldHighlightHomeBadge } from '../reducers/navigation';
import type { AppThunk } from '../reducers/store';
import { fetchHomeInfo, type HomeInfo } from '../services/home';
import { logError } from '../utils/logError';

/** Loads what the home screen shows, and knows whether there is news on it. Gives nothing when that fails. */
export const loadHomeInfo = (): AppThunk<HomeInfo | undefined> => async (dispatch) => {
  dispatch(updateShouldHighlightHomeBadge(false));
  const info = (await fetchHomeInfo().catch(logError)) ?? undefined;
  if (info) dispatch(updateShouldHighlightHomeBadge(hasNews(info)));
  return info;
};

const hasNews = ({ pendingProjectOffersCount, marketplaceRequests }: HomeInfo) =>
  Boolean(pendingProjectOffersCount) || (marketplaceRequests ?? []).some(({ read }) => read === false);
