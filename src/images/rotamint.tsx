import { Circle, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/** Logo of Rotamint, the scheduling app for cleaning teams. */
export const rotamint: Drawing = {
  width: 60,
  height: 60,
  shapes: (
    <>
      <Rect width="60" height="60" rx="13" fill={themeColors.white} />
      <Path d="M47 21A20 20 0 1 0 50 32" fill="none" stroke={themeColors.rotamintMain} strokeWidth="5" strokeLinecap="round" />
      <Path d="M49 9V23H35" fill="none" stroke={themeColors.rotamintMain} strokeWidth="5" strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M21 40Q18 24 39 25 39 43 21 40Z" fill={themeColors.secondary} />
      <Circle cx="21" cy="40" r="2.500" fill={themeColors.rotamintMain} />
    </>
  ),
};
