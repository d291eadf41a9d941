import { useAdminSession } from '../../../../hooks/useAdminSession';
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
  const { adminSession } = useAdminSession().authState;
  // An administrator must not answer for the cleaner, who sees these screens on their own phone.
  const isBusy = isConfirming || adminSession;
  usePendingRoute();
  useUpdatedTerms(isBusy);
  usePriceChangePromotion(isBusy);
  useCheckForReminders(isBusy);
  useOnboardingRedirect(loaded);
  useWelcomeCallFeedbackDue(isBusy);
  useCustomerReview(isBusy);
  return null;
}
