import { usePriceChangePromotion, useUpdatedTerms } from './useAnnouncements';
import { useCheckForReminders } from './useCheckForReminders';
import { useCustomerReview } from './useCustomerReview';
import { useOnboardingRedirect } from './useOnboardingRedirect';
import { usePendingRoute } from './usePendingRoute';
import { useWelcomeCallFeedbackDue } from './useWelcomeCallFeedbackDue';

type OpeningsProps = {
  /** The newest load, once it is over. */
  loaded: object | undefined | false;
  /** The cleaner types a code. */
  isConfirming: boolean;
};

/** The screens that the home screen opens by itself: while it is in front, so that they never come over what the cleaner types elsewhere. */
export function Openings({ loaded, isConfirming }: OpeningsProps) {
  usePendingRoute();
  useUpdatedTerms(isConfirming);
  usePriceChangePromotion(isConfirming);
  useCheckForReminders(isConfirming);
  useOnboardingRedirect(loaded);
  useWelcomeCallFeedbackDue();
  useCustomerReview(isConfirming);
  return null;
}
