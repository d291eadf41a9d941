import { BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { useGenericModal } from '../../hooks/useGenericModal';
import { useT } from '../../hooks/useT';
import { updates } from '../../platform/updates';
import { logError } from '../../utils/logError';
import { restartApp } from '../../utils/restartApp';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';
import { versionNumberTestIds } from './testIds';

/** Downloads a newer version of the app, if there is one, and then offers to restart. */
export function CheckForUpdates() {
  const t = useT();
  const { openModal, closeModal } = useGenericModal();
  const [isChecking, setIsChecking] = useState(false);

  const tellResult = (isUpdateReady: boolean) => {
    const texts = `checkForUpdatesFlow.${isUpdateReady ? 'newVersionAvailable' : 'appUpToDate'}`;
    const button = isUpdateReady ? { label: t('update'), action: restartApp } : { label: t('ok').toUpperCase(), action: closeModal };
    openModal({
      title: t(`${texts}.title`),
      description: t(`${texts}.text`),
      buttons: [{ ...button, textProps: { color: 'main' } }],
    });
  };

  const check = () => {
    setIsChecking(true);
    updates
      .download()
      .then(tellResult, logError)
      .finally(() => setIsChecking(false));
  };

  return (
    <Pressable
      {...setTestId(versionNumberTestIds.CHECK_FOR_UPDATES)}
      role="button"
      disabled={isChecking}
      style={styles.link}
      onPress={check}
    >
      {isChecking && <ActivityIndicator size="small" color={themeColors.main} />}
      <BCText textStyle="body2" color="main">
        {t(isChecking ? 'checkForUpdatesFlow.checkingForUpdates' : 'checkForUpdatesFlow.checkForUpdatesButton')}
      </BCText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44, paddingHorizontal: 16 },
});
