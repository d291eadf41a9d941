/*
 * Renders a compact summary of the property whose price is to change: type of project, address cut
 * by `shortened`, rooms, size and the price in force. It keeps no state of its own; the caller
 * works out the price and passes it as `currentPrice`. Gaps in the record are handled field by
 * field: a missing address becomes an empty text, and a missing or zero size leaves that fact out.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { IconFact } from '../../../components/IconFact';
import { useT } from '../../../hooks/useT';
import { chargeTypeText } from '../../../utils/bidding';
import { formatMoney } from '../../../utils/money';
import { projectTypeNameOf } from '../../../utils/projectTypes';
import { shortened } from '../../../utils/wording';
import type { PriceChangeParams } from './params';

type PropertySummaryProps = Pick<PriceChangeParams, 'property' | 'projectTypeId'> & { currentPrice: number | string };

export function PropertySummary({ property, projectTypeId, currentPrice }: PropertySummaryProps) {
  const t = useT();
  const { street_address, bedrooms, beds, bathrooms, size, size_unit, charge_type } = property;
  // Any unit but `SQ_MT`, even a missing one, counts as feet, so a size of 80 without a unit is
  // labelled with `measures.squareFeetShort`. The charge type below works alike: whatever isn't
  // `FLAT` is shown as hourly.
  const isMetric = size_unit === 'SQ_MT';
  return (
    <View style={styles.column}>
      <BCText textStyle="title3">{projectTypeNameOf(projectTypeId, t)}</BCText>
      <IconFact icon="building" text={shortened(street_address ?? '', 22)} />
      <View style={styles.facts}>
        <IconFact icon="door-open" text={bedrooms} />
        <IconFact icon="bed" text={beds || null} />
        <IconFact icon="bath" text={bathrooms} />
        {size ? <IconFact icon="ruler-combined" text={`${size} ${t(`measures.square${isMetric ? 'Meter' : 'Feet'}Short`)}`} /> : null}
      </View>
      <IconFact
        icon="credit-card"
        text={`${t('priceChange.currentPrice')} ${property.currency || '$'}${formatMoney(currentPrice)} ${chargeTypeText(charge_type === 'FLAT' ? 'FLAT' : 'HOURLY', t)}`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
});
