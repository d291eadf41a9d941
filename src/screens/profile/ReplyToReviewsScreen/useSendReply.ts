import { sendReply } from '../../../actions/reviews';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { useAppDispatch } from '../../../reducers/store';
import type { Reply } from '../../../services/profile';
import { logError } from '../../../utils/logError';
import { showSnackbar } from '../../../utils/snackbar';

/** Sends the reply, and then returns to the list of reviews unless the cleaner has left the screen. */
export function useSendReply(reviewId: number, onSent?: (reply: Reply) => void) {
  const t = useT();
  const close = useCloseScreen();
  const dispatch = useAppDispatch();
  const [isSending, whileSending] = useSending();

  const send = async (replyText: string) => {
    const reply = await whileSending(() => dispatch(sendReply(reviewId, replyText)).catch(logError));
    if (!reply) return;
    onSent?.(reply);
    showSnackbar({ type: 'success', message: t('replyToReviews.bannerTitle') });
    close('ReviewsScreen');
  };

  return { isSending, send };
}
