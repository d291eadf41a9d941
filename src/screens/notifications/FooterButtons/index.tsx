import { BCButton } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator } from 'react-native';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { generalBaseScreenTestIds as ids } from '../testIds';

type FooterButtonsProps = {
  handleSendDataToSave: () => void;
  handleResetToSystemDefault?: () => void;
  isSaving?: boolean;
};

export function FooterButtons({ handleSendDataToSave, handleResetToSystemDefault, isSaving = false }: FooterButtonsProps) {
  const t = useT();
  return (
    <ScreenFooter double={Boolean(handleResetToSystemDefault)} bg="white" backgroundColor={themeColors.white}>
      <BCButton fullwidth thin variant="secondary" onPress={handleSendDataToSave} {...setTestId(ids.NOTIFICATION_SETTINGS_BUTTON_UPDATE)}>
        {isSaving ? <ActivityIndicator size="small" color={themeColors.white} /> : t('notificationsSettings.buttons.update')}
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
    </ScreenFooter>
  );
}
