import { updateShouldHighlightHomeBadge } from '../reducers/navigation';
import type { AppThunk } from '../reducers/store';
import { fetchHomeInfo, type HomeInfo } from '../services/home';
import type { ErrorHandling } from '../services/http';
import { upToDate } from '../utils/latest';

/** What the platform has for the home screen, which hears of changes from others. */
export const homeInfo = upToDate();

/** Loads what the home screen shows, and knows whether there is news on it, unless a newer load has begun. */
export const loadHomeInfo =
  (isNewest: () => boolean, config?: ErrorHandling): AppThunk<HomeInfo> =>
  async (dispatch) => {
    dispatch(updateShouldHighlightHomeBadge(false));
    const info = await homeInfo.read(() => fetchHomeInfo(config));
    if (isNewest()) dispatch(updateShouldHighlightHomeBadge(hasNews(info)));
    return info;
  };

const hasNews = ({ pendingProjectOffersCount, marketplaceRequests }: HomeInfo) =>
  Boolean(pendingProjectOffersCount) || (marketplaceRequests ?? []).some(({ read }) => read === false);
