import { BCText } from '@brcv/brindlecove-shared-react';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';
import { SettingsCard } from './SettingsCard';
import { instantBidsNewTestIds } from './testIds';

/** Message that is sent with each bid. */
export function CleanerMessageCard({ message, bidsEnabled }: { message?: string; bidsEnabled: boolean }) {
  const t = useT();
  return (
    <SettingsCard
      title={t('instantBidsMainScreen.messageCard.title')}
      titleTestId={instantBidsNewTestIds.MY_MESSAGES_TO_CUSTOMERS}
      bidsEnabled={bidsEnabled}
    >
      {message ? (
        <BCText px="3" pb="3">
          {message}
        </BCText>
      ) : (
        <BCText px="3" pb="3" textAlign="center" color={themeColors.midGrey}>
          {t('instantBidsMainScreen.messageCard.empty')}
        </BCText>
      )}
    </SettingsCard>
  );
}
