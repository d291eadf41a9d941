import { BCText } from '@brcv/brindlecove-shared-react';
import { useT } from '../../hooks/useT';
import { useAppSelector } from '../../reducers/store';
import { parseNumber } from '../../utils/phone';
import { ColorSet, GenericPrompt } from '../GenericPrompt';
import { CallTitle } from './CallTitle';

type CallWithAccountManagerProps = { showHideMessageAsk?: boolean; hidePromptIndefinitely: () => void };

/** Announces the account manager's call to a suspended cleaner, even if its time isn't known yet. */
export function CallWithAccountManager({ showHideMessageAsk = false, hidePromptIndefinitely }: CallWithAccountManagerProps) {
  const t = useT();
  const { callInfo } = useAppSelector((state) => state.contractor.suspensionInfo);
  const phone = callInfo?.phoneNumber || '';

  return (
    <GenericPrompt
      customColorSet={ColorSet.INFO}
      renderDescription={() => (
        <>
          <CallTitle>{t('welcomeCallModal.suspension.callWithManager')}</CallTitle>
          {callInfo?.scheduledDate && (
            <BCText color="white">
              {t('welcomeCallModal.suspension.scheduled', {
                date: callInfo.scheduledDate,
                time: callInfo.scheduledTime || '',
                phone_number: parseNumber(phone)?.formatInternational() ?? phone,
              })}
            </BCText>
          )}
        </>
      )}
      handleHideGenericPrompt={showHideMessageAsk ? hidePromptIndefinitely : undefined}
    />
  );
}
