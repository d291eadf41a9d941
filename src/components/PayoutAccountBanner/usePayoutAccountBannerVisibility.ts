import { useInformationPrompts } from '../../hooks/useInformationPrompts';
import { PROMPTS } from '../../utils/prompts';

/** Whether the cleaner has had enough of the banner on this phone, on whichever screen they said so. */
export function usePayoutAccountBannerVisibility() {
  const { getPromptVisibility, hidePrompt } = useInformationPrompts();
  return {
    shouldHidePayoutAccountBanner: !getPromptVisibility(PROMPTS.MISSING_REQUIREMENTS_PAYOUT_ACCOUNT),
    handleHidePayoutAccountBanner: () => hidePrompt(PROMPTS.MISSING_REQUIREMENTS_PAYOUT_ACCOUNT),
  };
}
