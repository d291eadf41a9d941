import { Text, TSpan } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/** Whose addresses these are: the search may be shown only with this line. */
export const poweredByGoogle: Drawing = {
  width: 150,
  height: 18,
  shapes: (
    <Text x="150" y="13.5" textAnchor="end" fontFamily="Lato-Regular" fontSize="13" fill={themeColors.midGrey}>
      powered by <TSpan fontFamily="Lato-Bold">Google</TSpan>
    </Text>
  ),
};
