/*
 * Renders one example bid as a card: the facts of the example home on top, then the payout, then
 * the parts that make up the bid. All figures come from `exampleOf`; this component only chooses
 * labels and lines. `Section` draws each amount, and which sections appear depends on the bid
 * type.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../../components/DashedLine';
import { useT } from '../../../../hooks/useT';
import { formatMoney } from '../../../../utils/money';
import { themeColors } from '../../../../utils/themeColors';
import { type BidType, DEFAULT_HOURS_WORKED } from '../steps';
import type { AdditionalFeesValues, Template } from '../wizard';
import { exampleOf } from './exampleOf';
import { Section } from './Section';

export type PriceOverviewProps = {
  template: Template;
  /**
   * Amounts per unit, which `exampleOf` multiplies by the example's counts. They are also shown as
   * unit prices in the captions.
   */
  additionalFees: AdditionalFeesValues;
  distanceUnit: string;
  currencySymbol: string;
  bidType: BidType;
  /**
   * Switches to the larger example, with one more bed, one more bathroom and five times the
   * distance. The number of bedrooms stays that of the template.
   */
  isLarger?: boolean;
};

/** Breakdown of the bid for an example property. */
export function PriceOverview({ isLarger = false, ...settings }: PriceOverviewProps) {
  const t = useT();
  const { template, additionalFees, distanceUnit, currencySymbol } = settings;
  // `parts` are amounts before the fee and `received` is their sum after it, so the lines below
  // the dashes add up to more than the payout above them. In the tests, parts of 100, 20, 30 and
  // 20 make 170, of which 161.50 is received.
  const { isPerProject, beds, bathrooms, distance, parts, received } = exampleOf(settings, isLarger);
  // Adds the key prefix and the currency to each label. `values` is spread last, so a caller could
  // override `currency`.
  const label = (key: string, values = {}) => t(`previewInstantBids.cardLabels.${key}`, { currency: currencySymbol, ...values });
  const perProject = t('instantBidsSettings.card1.project');
  // The icon name doubles as the React key, so each icon may occur only once in this list.
  const facts: [GlyphName, string | number][] = [
    ['door-open', template.bedrooms],
    ['bed', beds],
    ['bath', bathrooms],
    ['location-dot', `${distance} ${distanceUnit}`],
  ];

  // For hourly bids the bed and bathroom sections are left out, as `exampleOf` sets both parts to
  // 0 there, while distance is charged for both types. The cleaning caption then shows the hours
  // and the hourly rate, and its value is their product: 3 hours at 25 give 75. Per project, the
  // value is the template's amount itself.
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <BCText textStyle="headline1">
          {t(`instantBidsPreview.${isLarger ? 'largeBedrooms' : 'standardBedrooms'}`, { count: template.bedrooms })}
        </BCText>
        <View style={styles.facts}>
          {facts.map(([icon, fact]) => (
            <View key={icon} style={styles.fact}>
              <Icon name={icon} size={14} color={themeColors.midGrey} />
              <BCText textStyle="body2">{fact}</BCText>
            </View>
          ))}
        </View>
      </View>
      <View style={styles.lines}>
        <Section
          theme="primary"
          icon="money-bill"
          mainText={t('instantBidsSettings.card2.recieveTitle')}
          subText={isPerProject ? perProject : label('perCleaning')}
          currencySymbol={currencySymbol}
          value={received}
        />
        <DashedLine dashLength={5} dashThickness={1} dashColor={themeColors.priceOverviewBorderColor} style={styles.dashes} />
        <Section
          icon="money-bill"
          mainText={label('cleaningFee')}
          subText={isPerProject ? perProject : label('perHour', { count: DEFAULT_HOURS_WORKED, price: formatMoney(template.amount) })}
          currencySymbol={currencySymbol}
          value={parts.cleaning}
        />
        {isPerProject && (
          <>
            <Section
              icon="bed"
              mainText={label('extraBeds')}
              subText={label('extras', { count: beds, price: formatMoney(additionalFees.feePerExtraBed) })}
              currencySymbol={currencySymbol}
              value={parts.beds}
            />
            <Section
              icon="bath"
              mainText={label('extraBathroom')}
              subText={label('extras', { count: bathrooms, price: formatMoney(additionalFees.feePreExtraBathroom) })}
              currencySymbol={currencySymbol}
              value={parts.bathrooms}
            />
          </>
        )}
        <Section
          icon="location-dot"
          mainText={label('distanceTitle')}
          subText={label('distance', { count: distance, distanceUnit, price: formatMoney(additionalFees.feePerExtraDistanceUnit) })}
          currencySymbol={currencySymbol}
          value={parts.distance}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', overflow: 'hidden', borderWidth: 1, borderRadius: 4, borderColor: themeColors.priceOverviewBorderColor },
  head: { alignItems: 'center', gap: 4, padding: 8, backgroundColor: themeColors.lightGrey },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  lines: { paddingTop: 12, paddingHorizontal: 12 },
  dashes: { marginBottom: 16 },
});
