import { BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import type { Amount } from '../../../services/instantBids';
import { formatMoney } from '../../../utils/money';
import { accentOf, SettingsCard } from './SettingsCard';

type AdditionalFeesCardProps = {
  feePerExtraBed?: Amount;
  feePerExtraBathroom?: Amount;
  feePerExtraDistanceUnit?: Amount;
  bidsEnabled: boolean;
  currency: string;
  distanceUnit?: string;
};

export function AdditionalFeesCard({ bidsEnabled, currency, distanceUnit, ...fees }: AdditionalFeesCardProps) {
  const t = useT();
  const text = (key: string) => t(`instantBidsMainScreen.feesCard.${key}`, { distanceUnit });
  const color = accentOf(bidsEnabled);
  const lines: { icon: GlyphName; fee?: Amount; label: string }[] = [
    { icon: 'bed', fee: fees.feePerExtraBed, label: text('extraBed') },
    { icon: 'bath', fee: fees.feePerExtraBathroom, label: text('extraBathroom') },
    { icon: 'location-dot', fee: fees.feePerExtraDistanceUnit, label: text('distance') },
  ];
  return (
    <SettingsCard title={text('title')} bidsEnabled={bidsEnabled}>
      <View style={styles.lines}>
        {lines.map(({ icon, fee, label }) => (
          <View key={icon} style={styles.line}>
            <View style={styles.icon}>
              <Icon name={icon} size={14} color={color} />
            </View>
            <BCText textStyle="headline1" color={color}>
              {currency}
              {formatMoney(fee ?? 0)}
            </BCText>
            <BCText style={styles.label}>{label}</BCText>
          </View>
        ))}
      </View>
    </SettingsCard>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, alignItems: 'center' },
  label: { flex: 1 },
});
