import { BCMoney, BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { track } from '../../../services/analytics';
import type { Amount } from '../../../services/instantBids';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { SuggestionBox } from './SuggestionBox';

type AdditionalFeeSectionProps = {
  title: string;
  icon: GlyphName;
  body: string;
  label: string;
  fee: Amount;
  change: (amount: string) => void;
  suggestion: string;
  currencySymbol: string;
  /** Analytics event for focusing the field. */
  event: string;
  testId: string;
};

export function AdditionalFeeSection({ title, icon, body, label, fee, change, suggestion, ...field }: AdditionalFeeSectionProps) {
  return (
    <View style={styles.section}>
      <View style={styles.upper}>
        <View style={styles.row}>
          <Icon name={icon} size={14} color={themeColors.midGrey} />
          <BCText textStyle="title2" style={styles.shrinking}>
            {title}
          </BCText>
        </View>
        <BCText>{body}</BCText>
        <View style={styles.row}>
          <View style={styles.money}>
            <BCMoney
              price={fee}
              setDisplayPrice={change}
              placeholder="0.00"
              unit={field.currencySymbol}
              returnKeyType="next"
              submitBehavior="submit"
              style={{ color: Number(fee) ? themeColors.text : themeColors.midGrey }}
              onFocus={() => track(field.event)}
              {...setTestId(field.testId)}
            />
          </View>
          <BCText textStyle="body2" style={styles.shrinking}>
            {label}
          </BCText>
        </View>
      </View>
      <View style={styles.lower}>
        <SuggestionBox>{suggestion}</SuggestionBox>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: '100%', gap: 16 },
  upper: { gap: 16, paddingHorizontal: 24 },
  lower: { paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  money: { width: '40%' },
  shrinking: { flexShrink: 1 },
});
