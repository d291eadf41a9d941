import { BCCard } from '@brcv/brindlecove-shared-react';
import { StyleSheet } from 'react-native';
import { useT } from '../../hooks/useT';
import { themeColors } from '../../utils/themeColors';
import { InfoText } from '../InfoText';

/** Tells the cleaner where to look for an e-mail that hasn't arrived. */
export function RecoverPasswordWarningBanner() {
  const t = useT();
  return (
    <BCCard bg="text" style={styles.card}>
      <InfoText generalColor={themeColors.white} textStyle="headline1" text={t('recoverPasswordScreen.infoBannerWarning')} />
    </BCCard>
  );
}

const styles = StyleSheet.create({
  /** Fills the gap between two cards and overlaps their edges. */
  card: { zIndex: 1, marginTop: -32, marginBottom: -24, padding: 16, borderRadius: 5 },
});
