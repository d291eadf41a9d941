import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { usePendingReview } from '../../../hooks/usePendingReview';
import { useT } from '../../../hooks/useT';
import { isReviewPending, sendCustomerReview } from '../../../services/customerReviews';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { PROJECT_TYPE_ID } from '../../../utils/projectTypes';
import { sendOnce } from '../../../utils/sendOnce';
import { showSnackbar } from '../../../utils/snackbar';
import { type Answer, findsPriceUnfair, type ReviewRoute } from './reviewForm';

/** Sends the review. Then opens the form for a new price if the old price wasn't fair, or else the customers. */
export function useSendReview({ customer, property, project }: ReviewRoute) {
  const t = useT();
  const navigation = useNavigation();
  const close = useCloseScreen();
  const { forgetPendingReview } = usePendingReview();
  const [state, setState] = useState<'sending' | 'failed' | 'sent'>();
  const isUnderWay = useRef(false);
  const [isPriceUnfair, setIsPriceUnfair] = useState(false);
  const projectTypeId = project?.project_type_id ?? PROJECT_TYPE_ID.cleaning;
  const thanks = t('CustomerReview.thankYouForYourReview');

  const send = async (review_rating: number, answers: readonly Answer[]) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setState('sending');
    try {
      const review = {
        customer_id: customer.id,
        review_rating,
        answers: answers.map(({ selectedOptionId, additionalAnswer }) => ({
          selected_option_id: selectedOptionId,
          additional_answer: additionalAnswer || null,
        })),
      };
      const isTaken = async () => !(await isReviewPending(customer.id));
      await sendOnce(`review of ${customer.id}`, () => sendCustomerReview(review), isTaken, review);
      forgetPendingReview();
      setIsPriceUnfair(findsPriceUnfair(answers, projectTypeId));
      setState('sent');
      if (navigation.isFocused()) return;
      close();
      showSnackbar({ type: 'success', message: thanks });
    } catch (error) {
      logError(error);
      isUnderWay.current = false;
      setState('failed');
    }
  };

  const goOn = () => {
    const priceChange = { property, customer: { ...customer, from_marketplace: true }, projectTypeId };
    close(isPriceUnfair ? () => navigate('PriceChangeScreen', priceChange) : 'MyCustomersScreen');
  };

  return { send, isSending: state === 'sending', hasFailed: state === 'failed', isSent: state === 'sent', thanks, goOn };
}
