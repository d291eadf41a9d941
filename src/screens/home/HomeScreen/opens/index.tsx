import { usePriceChangePromotion, useUpdatedTerms } from './useAnnouncements';
import { useCheckForReminders } from './useCheckForReminders';
import { useCustomerReview } from './useCustomerReview';
import { useOnboardingRedirect } from './useOnboardingRedirect';
import { usePendingRoute } from './usePendingRoute';
import { useWelcomeCallFeedbackDue } from './useWelcomeCallFeedbackDue';

type AutomaticScreensProps = {
  /** The latest load, or false while it's in flight. */
  loaded: object | undefined | false;
  /** Whether the cleaner is typing a confirmation code. */
  isConfirming: boolean;
};

/**
 * Screens that open without a press. They wait until the home screen is focused, so that they never cover a form. Only `usePendingRoute`
 * doesn't wait, because it follows a tap on a push message.
 */
export function AutomaticScreens({ loaded, isConfirming }: AutomaticScreensProps) {
  usePendingRoute();
  useUpdatedTerms(isConfirming);
  usePriceChangePromotion(isConfirming);
  useCheckForReminders(isConfirming);
  useOnboardingRedirect(loaded);
  useWelcomeCallFeedbackDue(isConfirming);
  useCustomerReview(isConfirming);
  return null;
}
