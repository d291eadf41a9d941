import { setReview, updateLoading, updateLoadingMore, updateReview } from '../reducers/review';
import { setFilter } from '../reducers/reviewFilter';
import type { AppThunk } from '../reducers/store';
import { loadReviews, type ReviewsQuery } from '../services/profile';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';

const startList = newestWins();
let isCurrentList = startList();

/**
 * Loads a page of what hosts have written; the first one begins the list anew.
 * Gives whether that worked, or nothing when another list has begun meanwhile.
 */
export const fetchReviews =
  (page = 1, filters: ReviewsQuery = {}): AppThunk<boolean | undefined> =>
  async (dispatch) => {
    const isFirst = page === 1;
    if (isFirst) {
      isCurrentList = startList();
      dispatch(updateLoadingMore(false));
    }
    const isCurrent = isCurrentList;
    const setLoading = isFirst ? updateLoading : updateLoadingMore;
    dispatch(setLoading(true));
    const answer = (await loadReviews(page, filters).catch(logError)) ?? undefined;
    if (!isCurrent()) return undefined;
    if (answer) dispatch(isFirst ? setReview(answer) : updateReview(answer));
    dispatch(setLoading(false));
    return answer !== undefined;
  };

/** Loads the page after the last one, unless it is on its way. */
export const fetchMoreReviews =
  (filters: ReviewsQuery): AppThunk =>
  async (dispatch, getState) => {
    const { page, loadingMore } = getState().review;
    if (!loadingMore) await dispatch(fetchReviews(page + 1, filters));
  };

/** Has the screen of reviews load them anew, with all that the cleaner has chosen to see. */
export const reloadReviews = (): AppThunk => async (dispatch, getState) => void dispatch(setFilter({ ...getState().reviewFilter }));
