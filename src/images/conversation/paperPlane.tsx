/*
 * Draws the same paper plane in two theme colours. Both drawings are built once, when the module
 * loads, and share one outline.
 */
import { Path } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';

const plane = (color: string): Drawing => ({
  width: 20,
  height: 20,
  shapes: <Path d="M1.5 2.2 18.6 9.2A.9.9 0 0 1 18.6 10.8L1.5 17.8 3.9 11 12 10 3.9 9Z" fill={color} />,
});

export const paperPlane = plane(themeColors.main);
/** For a disabled send button. */
export const greyPaperPlane = plane(themeColors.greyDark);
