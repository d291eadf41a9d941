import { updateShouldHighlightHomeBadge } from '../reducers/navigation';
import type { AppThunk } from '../reducers/store';
import { fetchHomeInfo, type HomeInfo } from '../services/home';
import { upToDate } from '../utils/latest';
import { logError } from '../utils/logError';

/** What the platform has for the home screen, which hears of changes from others. */
export const homeInfo = upToDate();

/** Loads what the home screen shows, and knows whether there is news on it, unless a newer load has begun. Gives nothing when it fails. */
export const loadHomeInfo =
  (isNewest: () => boolean, config?: { errorHandle: boolean }): AppThunk<HomeInfo | undefined> =>
  async (dispatch) => {
    dispatch(updateShouldHighlightHomeBadge(false));
    const info = (await homeInfo.read(() => fetchHomeInfo(config)).catch(logError)) ?? undefined;
    if (info && isNewest()) dispatch(updateShouldHighlightHomeBadge(hasNews(info)));
    return info;
  };

const hasNews = ({ pendingProjectOffersCount, marketplaceRequests }: HomeInfo) =>
  Boolean(pendingProjectOffersCount) || (marketplaceRequests ?? []).some(({ read }) => read === false);
