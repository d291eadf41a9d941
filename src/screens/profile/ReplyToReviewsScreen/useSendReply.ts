import { useRef, useState } from 'react';
import { sendReply } from '../../../actions/reviews';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useT } from '../../../hooks/useT';
import { useAppDispatch } from '../../../reducers/store';
import type { Reply } from '../../../services/profile';
import { logError } from '../../../utils/logError';
import { showSnackbar } from '../../../utils/snackbar';

/** Sends a reply, one at a time, and leads back to the reviews unless the cleaner has gone elsewhere. */
export function useSendReply(reviewId: number, onSent?: (reply: Reply) => void) {
  const t = useT();
  const close = useCloseScreen();
  const dispatch = useAppDispatch();
  const [isSending, setIsSending] = useState(false);
  // The second tap of two quick ones comes before anything is drawn.
  const isUnderWay = useRef(false);

  const send = async (replyText: string) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsSending(true);
    const reply = await dispatch(sendReply(reviewId, replyText)).catch(logError);
    isUnderWay.current = false;
    setIsSending(false);
    if (!reply) return;
    onSent?.(reply);
    showSnackbar({ type: 'success', message: t('replyToReviews.bannerTitle') });
    close('ReviewsScreen');
  };

  return { isSending, send };
}
