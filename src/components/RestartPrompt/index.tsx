import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../hooks/useT';
import { restartApp } from '../../utils/restartApp';

/** Shown instead of a feature that needs a newer app version. The cleaner chooses when to restart, as there may be unsaved changes. */
export function RestartPrompt() {
  const t = useT();
  return (
    <View style={styles.middle}>
      <BCText textAlign="center">{t('checkForUpdatesFlow.newVersionAvailable.text')}</BCText>
      <BCButton onPress={restartApp}>{t('checkForUpdatesFlow.newVersionAvailable.confirmOption')}</BCButton>
    </View>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 } });
