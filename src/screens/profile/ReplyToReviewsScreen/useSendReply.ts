import { useRef, useState } from 'react';
import { reloadReviews } from '../../../actions/reviews';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useSnackbarContext } from '../../../hooks/useSnackbarContext';
import { useT } from '../../../hooks/useT';
import { useAppDispatch } from '../../../reducers/store';
import { loadReview, replyToReview } from '../../../services/profile';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { isReplied } from '../../../utils/reviews';
import { sendOnce } from '../../../utils/sendOnce';

/** Sends a reply, one at a time, and leads back to the reviews unless the cleaner has gone elsewhere. */
export function useSendReply(reviewId: number) {
  const t = useT();
  const close = useCloseScreen();
  const dispatch = useAppDispatch();
  const { openSnackbar } = useSnackbarContext();
  const [isSending, setIsSending] = useState(false);
  // The second tap of two quick ones comes before anything is drawn.
  const isUnderWay = useRef(false);

  const send = async (replyText: string) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsSending(true);
    const hasReply = async () => isReplied((await loadReview(reviewId)).review?.reply);
    const isSent = await sendOnce(`reply to ${reviewId}`, () => replyToReview(reviewId, replyText), hasReply, replyText).then(
      () => true,
      (error) => logError(error) ?? false,
    );
    isUnderWay.current = false;
    setIsSending(false);
    if (!isSent) return;
    openSnackbar({ type: 'success', message: t('replyToReviews.bannerTitle') });
    dispatch(reloadReviews());
    close(() => navigate('ReviewsScreen'));
  };

  return { isSending, send };
}
