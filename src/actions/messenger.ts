/*
 * Thunks that pass what the messenger service returns to the `message` reducer. A failed request
 * is logged and not rethrown, so a caller can't tell from the promise whether it worked.
 */
import {
  fetchAllFailure,
  fetchAllSuccess,
  type Thread,
  updateLastMessagePreview,
  updateLoading,
  updateNewThreads,
  updateUnreadCount,
} from '../reducers/message';
import type { AppThunk } from '../reducers/store';
import { fetchThreads, readThread } from '../services/messenger';
import { logError } from '../utils/logError';
import { firstLetters } from '../utils/wording';

// Zelmo's own messenger, not the app's chat. Only tests call these functions.

const PREVIEW_LENGTH = 20;

export const startFetchThreads =
  (showsLoading = true): AppThunk =>
  async (dispatch) => {
    dispatch(updateLoading(showsLoading));
    try {
      dispatch(fetchAllSuccess(await fetchThreads()));
    } catch (error) {
      logError(error);
      dispatch(updateLoading(false));
      dispatch(fetchAllFailure(error instanceof Error ? error.message : ''));
    }
  };

/**
 * The second argument of `then` handles only a failed fetch, which leaves the known threads as
 * they are.
 */
export const checkForNewThreads = (): AppThunk => (dispatch) =>
  fetchThreads({ errorHandle: false }).then((threads) => void dispatch(updateNewThreads(threads)), logError);

export const handleNewMessage =
  ({ thread, message }: { thread: Pick<Thread, 'id'>; message: { body: string } }): AppThunk =>
  async (dispatch) => {
    dispatch(updateUnreadCount(thread.id));
    dispatch(updateLastMessagePreview(thread.id, firstLetters(message.body, PREVIEW_LENGTH)));
  };

/**
 * A missing id is skipped without a request, and so is 0.
 */
export async function markThreadAsRead(threadId?: number | null) {
  if (threadId) await readThread(threadId).catch(logError);
}
