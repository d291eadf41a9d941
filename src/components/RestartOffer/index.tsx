import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../hooks/useT';
import { restartApp } from '../../utils/restartApp';

/** Stands in place of what only a newer version of the app can open. Much may be typed elsewhere: the cleaner says when. */
export function RestartOffer() {
  const t = useT();
  return (
    <View style={styles.middle}>
      <BCText textAlign="center">{t('checkForUpdatesFlow.newVersionAvailable.text')}</BCText>
      <BCButton onPress={restartApp}>{t('checkForUpdatesFlow.newVersionAvailable.confirmOption')}</BCButton>
    </View>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 } });
