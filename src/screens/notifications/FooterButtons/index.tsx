import { BCButton } from '@brcv/brindlecove-shared-react';
import { GenericModal } from '../../../components/modals/GenericModal';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { useT } from '../../../hooks/useT';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { generalBaseScreenTestIds as ids } from '../testIds';
import type { Changes } from '../usePageView';

type FooterButtonsProps = {
  handleSendDataToSave: () => void;
  /** Without it there is nothing to reset. */
  handleResetToSystemDefault?: () => void;
  /** At "saving" the cleaner is asked what becomes of their edits. */
  madeChanges?: Changes;
  setMadeChanges?: (changes: Changes) => void;
};

/** Saves a settings screen, or sets it back to what the platform recommends. */
export function FooterButtons({ handleSendDataToSave, handleResetToSystemDefault, madeChanges, setMadeChanges }: FooterButtonsProps) {
  const t = useT();
  const dropEdits = () => {
    setMadeChanges?.(null);
    navigate('NotificationsSettingsScreen');
  };
  return (
    <ScreenFooter double={Boolean(handleResetToSystemDefault)} bg="white" backgroundColor={themeColors.white}>
      <BCButton fullwidth thin variant="secondary" onPress={handleSendDataToSave} {...setTestId(ids.NOTIFICATION_SETTINGS_BUTTON_UPDATE)}>
        {t('notificationsSettings.buttons.update')}
      </BCButton>
      {handleResetToSystemDefault && (
        <BCButton
          thin
          outlined
          mt="2"
          style={{ borderColor: 'transparent' }}
          onPress={handleResetToSystemDefault}
          {...setTestId(ids.NOTIFICATION_SETTINGS_BUTTON_RESET)}
        >
          {t('notificationsSettings.buttons.reset')}
        </BCButton>
      )}
      <GenericModal
        show={madeChanges === 'saving'}
        blockBackdropPress
        title={t('areYouSure')}
        description={t('yourLastChangesNotUpdated')}
        buttons={[
          { label: t('cancel'), textProps: { color: 'gray' }, action: dropEdits },
          { label: t('notificationsSettings.buttons.update'), textProps: { color: 'main' }, action: handleSendDataToSave },
        ]}
      />
    </ScreenFooter>
  );
}
