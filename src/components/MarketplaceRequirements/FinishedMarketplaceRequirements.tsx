import { useInformationPrompts } from '../../hooks/useInformationPrompts';
import { useT } from '../../hooks/useT';
import { PROMPTS } from '../../utils/prompts';
import { CongratsCard } from '../CongratsCard';

export function FinishedMarketplaceRequirements() {
  const t = useT();
  const { visiblePrompts, hidePrompt } = useInformationPrompts();
  if (!visiblePrompts[PROMPTS.FINISHED_REQUIREMENTS]) return null;
  return (
    <CongratsCard
      title={t('marketplaceFlow.bidding.congratsModal.title')}
      text={t('marketplaceFlow.bidding.missingRequirements.youFinishedAllRequirements')}
      hide={() => hidePrompt(PROMPTS.FINISHED_REQUIREMENTS)}
    />
  );
}
