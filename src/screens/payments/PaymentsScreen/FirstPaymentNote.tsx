import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import type { Payout } from '../../../services/payments';
import { isStillProcessing } from './PayoutCard/arrival';

/** Explains why the first payout takes longer. A press closes the note. */
export function FirstPaymentNote({ schedule, dismiss }: { schedule: readonly Payout[]; dismiss: () => void }) {
  const t = useT();
  const [first, ...others] = schedule;
  if (!first || others.length > 0 || !isStillProcessing(first)) return null;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={dismiss}>
      <InformationBanner label={t('paymentScreen.firstPayment')} />
    </TouchableOpacity>
  );
}

const InformationBanner = ({ label }: { label: string }) => (
  <View style={styles.banner}>
    <BCText color="white" textAlign="center">
      {label}
    </BCText>
  </View>
);

const styles = StyleSheet.create({ banner: { padding: 12, backgroundColor: '#007aff' } });
