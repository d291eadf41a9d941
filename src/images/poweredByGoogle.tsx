import { Text, TSpan } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/** Must be shown next to the address search, because the addresses come from Google. */
export const poweredByGoogle: Drawing = {
  width: 150,
  height: 18,
  shapes: (
    <Text x="150" y="13.5" textAnchor="end" fontFamily="Lato-Regular" fontSize="13" fill={themeColors.midGrey}>
      powered by <TSpan fontFamily="Lato-Bold">Google</TSpan>
    </Text>
  ),
};
