import { useT } from '../../hooks/useT';
import { CongratsCard } from '../CongratsCard';

/** Shown after the call, when the cleaner may bid again. */
export function Congrats({ hidePromptIndefinitely }: { hidePromptIndefinitely: () => void }) {
  const t = useT();
  return (
    <CongratsCard
      title={t('welcomeCallModal.suspension.congrats')}
      text={t('welcomeCallModal.suspension.congratsMessage')}
      hide={hidePromptIndefinitely}
    />
  );
}
