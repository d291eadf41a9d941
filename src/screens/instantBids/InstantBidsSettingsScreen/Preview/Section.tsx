/*
 * Draws one line of the price breakdown: an icon, two texts and an amount on the right.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { formatMoney } from '../../../../utils/money';
import { themeColors } from '../../../../utils/themeColors';

type SectionProps = {
  mainText: string;
  subText: string;
  currencySymbol: string;
  value: number;
  icon: GlyphName;
  /** `primary` is for the amount that the cleaner receives, `secondary` for the parts of the bid. */
  theme?: 'primary' | 'secondary';
};

/**
 * The theme changes only text sizes and the icon's alignment. `primary` puts the small caption
 * above the larger text, while `secondary` has the larger text first and centres the icon
 * vertically.
 */
export function Section({ mainText, subText, currencySymbol, value, icon, theme = 'secondary' }: SectionProps) {
  const isPrimary = theme === 'primary';
  // An amount of exactly 0 greys out the whole line, so a fee that isn't charged stays visible but
  // recedes. `undefined` leaves the texts in their default colour.
  const color = value === 0 ? { color: themeColors.darkGray } : undefined;
  return (
    <View style={styles.row}>
      <View style={[styles.icon, !isPrimary && styles.centred]}>
        <Icon name={icon} size={18} color={value === 0 ? themeColors.darkGray : themeColors.midGrey} />
      </View>
      <View style={styles.texts}>
        <BCText textStyle={isPrimary ? 'caption' : 'body1'} style={color}>
          {mainText}
        </BCText>
        <BCText textStyle={isPrimary ? 'body1' : 'caption'} style={color}>
          {subText}
        </BCText>
      </View>
      <BCText textStyle="headline1" textAlign="right" style={color}>
        {currencySymbol}
        {formatMoney(value)}
      </BCText>
    </View>
  );
}

/**
 * `texts` takes the free width, which pushes the amount to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 8, minHeight: 40, marginBottom: 16 },
  icon: { width: 18 },
  centred: { justifyContent: 'center' },
  texts: { flex: 1 },
});
