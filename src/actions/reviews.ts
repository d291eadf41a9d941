import { setReply, setReview, updateLoading, updateLoadingMore, updateReview } from '../reducers/review';
import { setFilter } from '../reducers/reviewFilter';
import type { AppThunk } from '../reducers/store';
import { loadReview, loadReviews, type Reply, type ReviewsQuery, replyToReview } from '../services/profile';
import { newestWins, upToDate } from '../utils/latest';
import { logError } from '../utils/logError';
import { isOutdated } from '../utils/requestError';
import { isReplied } from '../utils/reviews';
import { sendOnce } from '../utils/sendOnce';

const startList = newestWins();
let isCurrentList = startList();
const reviewRecords = upToDate();

/**
 * Loads a page of the hosts' reviews. The first page restarts the list. Returns whether that worked, or undefined if the list was
 * restarted.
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
    const answer = (await reviewRecords.read(() => loadReviews(page, filters)).catch(logError)) ?? undefined;
    if (!isCurrent()) return undefined;
    if (answer) dispatch(isFirst ? setReview(answer) : updateReview(answer));
    dispatch(setLoading(false));
    return answer !== undefined;
  };

/** Loads the next page, unless it is already loading. */
export const fetchMoreReviews =
  (filters: ReviewsQuery): AppThunk =>
  async (dispatch, getState) => {
    const { page, loadingMore } = getState().review;
    if (!loadingMore) await dispatch(fetchReviews(page + 1, filters));
  };

/**
 * Replies to a review, which can have only one reply. If an earlier attempt has arrived, returns that reply, whatever its text. Rejects if
 * none was sent.
 */
export const sendReply =
  (reviewId: number, text: string): AppThunk<Reply> =>
  async (dispatch, getState) => {
    const send = async (): Promise<Reply> => {
      await replyToReview(reviewId, text);
      return { reply_text: text, approved: false };
    };
    const findReply = async () => {
      const reply = (await loadReview(reviewId)).review?.reply;
      return isReplied(reply) && reply;
    };
    const sent = await reviewRecords
      .change(() => sendOnce(`reply to ${reviewId}`, send, findReply, text))
      .catch((error) => {
        // The host has deleted the review. Setting the same filter again reloads the list.
        if (isOutdated(error)) dispatch(setFilter({ ...getState().reviewFilter }));
        throw error;
      });
    dispatch(setReply({ reviewId, reply: sent }));
    return sent;
  };
