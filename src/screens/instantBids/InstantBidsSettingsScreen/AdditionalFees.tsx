import { BCText } from '@brcv/brindlecove-shared-react';
import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import { ScrollView, StyleSheet } from 'react-native';
import { useT } from '../../../hooks/useT';
import type { Amount, PriceSuggestions } from '../../../services/instantBids';
import { formatMoney } from '../../../utils/money';
import { setTestId } from '../../../utils/testIds';
import { AdditionalFeeSection } from './AdditionalFeeSection';
import { BID_TYPES, type BidType } from './steps';
import { instantBidsTestIds as ids } from './testIds';
import { usePageView } from './usePageView';
import type { AdditionalFeesValues } from './wizard';

type AdditionalFeesProps = {
  additionalFees: AdditionalFeesValues;
  changeFee: (fee: keyof AdditionalFeesValues, amount: Amount) => void;
  distanceUnit: string;
  suggestions?: PriceSuggestions['add_fee_price_suggestions'];
  bidType: BidType;
  currencySymbol: string;
};

type Section = {
  fee: keyof AdditionalFeesValues;
  kind: PriceSuggestions['add_fee_price_suggestions'][number]['fee_type'];
  texts: string;
  icon: GlyphName;
  event: string;
  testId: string;
  isPerProject?: boolean;
};

const sections: Section[] = [
  {
    fee: 'feePerExtraBed',
    kind: 'extra_bed_fee',
    texts: 'extraBed',
    icon: 'bed',
    event: 'Click on Extra Bed',
    testId: ids.EXTRA_BED_FEE_INPUT,
    isPerProject: true,
  },
  {
    fee: 'feePreExtraBathroom',
    kind: 'extra_bathroom_fee',
    texts: 'extraBathroom',
    icon: 'bath',
    event: 'Click on Extra Bathroom',
    testId: ids.EXTRA_BATHROOM_FEE_INPUT,
    isPerProject: true,
  },
  {
    fee: 'feePerExtraDistanceUnit',
    kind: 'extra_distance_unit_fee',
    texts: 'distance',
    icon: 'location-dot',
    event: 'Click on Distance',
    testId: ids.EXTRA_DISTANCE_FEE_INPUT,
  },
];

/** Fees on top of the base fee. An hourly fee already covers larger properties, so only the distance is left. */
export function AdditionalFees({ additionalFees, changeFee, distanceUnit, suggestions = [], bidType, ...money }: AdditionalFeesProps) {
  const t = useT();
  const shown = sections.filter(({ isPerProject }) => !isPerProject || bidType === BID_TYPES.PER_PROJECT);
  usePageView('Additional fees page');

  return (
    <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <BCText textStyle="title3" {...setTestId(ids.ADDITIONAL_FEES)}>
        {t('instantBidsAdditionalFees.title')}
      </BCText>
      <BCText textAlign="center" style={styles.subtitle}>
        {t('instantBidsAdditionalFees.subtitle')}
      </BCText>
      {shown.map(({ fee, kind, texts, ...section }) => {
        const text = (key: string, values = {}) => t(`instantBidsAdditionalFees.${texts}.${key}`, { distanceUnit, ...values });
        const { min, max } = suggestions.findLast(({ fee_type }) => fee_type === kind) ?? { min: 0, max: 0 };
        const { currencySymbol: currency } = money;
        return (
          <AdditionalFeeSection
            key={fee}
            {...section}
            {...money}
            title={text('title')}
            body={text('subtitle')}
            label={text('label')}
            suggestion={text('info', { currency, currencyMax: currency, price: formatMoney(min), priceMax: formatMoney(max) })}
            fee={additionalFees[fee]}
            change={(amount) => changeFee(fee, amount)}
          />
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 48, paddingTop: 26, paddingBottom: 24 },
  subtitle: { marginTop: -32, marginBottom: -8, paddingHorizontal: 24 },
});
