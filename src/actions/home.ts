import { updateShouldHighlightHomeBadge } from '../reducers/navigation';
import type { AppThunk } from '../reducers/store';
import { fetchHomeInfo, type HomeInfo } from '../services/home';
import type { ErrorHandling } from '../services/http';
import { upToDate } from '../utils/latest';

/** Prevents stale loads of the home screen's data. Events such as `RefreshHomeInfo` mark it as changed. */
export const homeInfo = upToDate();

/** Loads the home screen's data, and updates the badge of its tab unless a newer load has started. */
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
