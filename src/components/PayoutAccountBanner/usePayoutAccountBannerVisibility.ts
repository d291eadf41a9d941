import { useInformationPrompts } from '../../hooks/useInformationPrompts';
import { PROMPTS } from '../../utils/prompts';

/** Returns whether the cleaner has hidden the banner on this phone, and a function that hides it on all screens. */
export function usePayoutAccountBannerVisibility() {
  const { getPromptVisibility, hidePrompt } = useInformationPrompts();
  return {
    shouldHidePayoutAccountBanner: !getPromptVisibility(PROMPTS.MISSING_REQUIREMENTS_PAYOUT_ACCOUNT),
    handleHidePayoutAccountBanner: () => hidePrompt(PROMPTS.MISSING_REQUIREMENTS_PAYOUT_ACCOUNT),
  };
}
