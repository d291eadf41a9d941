import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { InstantBidIcon } from '../../../components/InstantBidIcon';
import { SquareCountButton } from '../../../components/SquareCountButton';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

type PriceSectionProps = {
  bedroomCount: number;
  setBedroomCount: (count: number) => void;
  maxBedrooms: number;
  /** Whether bids are sent for this size. */
  isBidOn: boolean;
  disabled: boolean;
};

/** Selects the property size for the fees below. */
export function PriceSection({ bedroomCount, setBedroomCount, maxBedrooms, isBidOn, disabled }: PriceSectionProps) {
  const t = useT();
  const color = isBidOn ? themeColors.bidBanners.purple : themeColors.midGrey;
  return (
    <View style={styles.row}>
      <View style={styles.text}>
        <BCText textStyle="title3">{t('instantBidsSettings.card2.title')}</BCText>
        <BCText textStyle="body2" color={themeColors.midGrey}>
          {t('instantBidsSettings.card2.body')}
        </BCText>
      </View>
      <View style={styles.sizes}>
        <View style={styles.stepper}>
          <SquareCountButton mode="minus" disabled={disabled || bedroomCount === 0} onPress={() => setBedroomCount(bedroomCount - 1)} />
          <View style={styles.count}>
            {isBidOn && <InstantBidIcon />}
            <Icon name="bed" size={16} color={color} />
            <BCText textStyle="headline1" color={color}>
              {bedroomCount}
            </BCText>
          </View>
          <SquareCountButton disabled={disabled || bedroomCount === maxBedrooms} onPress={() => setBedroomCount(bedroomCount + 1)} />
        </View>
        <BCText textStyle="body2">{t('instantBidsSettings.card2.bedrooms', { count: bedroomCount })}</BCText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Wraps on narrow phones.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingVertical: 16, paddingLeft: 24, paddingRight: 12 },
  text: { flexGrow: 1, flexBasis: 130 },
  sizes: { flexGrow: 1, alignItems: 'center', gap: 4 },
  stepper: { flexDirection: 'row', alignItems: 'center' },
  count: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, minWidth: 72 },
});
