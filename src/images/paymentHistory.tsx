/*
 * Draws a receipt with a clock over its lower right corner, in a 96 by 80 space where later shapes
 * cover earlier ones.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * The receipt's torn edge steps 8 units left at a time, alternating between y 74 and 69. The clock
 * hands meet at the circle's centre, 68 54.
 */
export const paymentHistory: Drawing = {
  width: 96,
  height: 80,
  shapes: (
    <>
      <Path
        d="M18 6H66V74L58 69 50 74 42 69 34 74 26 69 18 74Z"
        fill={themeColors.white}
        stroke={themeColors.main}
        strokeWidth="3"
        strokeLinejoin="round"
      />
      <Rect x="27" y="16" width="16" height="6" rx="2" fill={themeColors.main} />
      <Path d="M28 32H56M28 42H50M28 52H44" stroke={themeColors.line} strokeWidth="4" strokeLinecap="round" />
      <Circle cx="68" cy="54" r="17" fill={themeColors.lightGreen} stroke={themeColors.main} strokeWidth="3" />
      <Path d="M68 44V54L75 59" fill="none" stroke={themeColors.text} strokeWidth="4" strokeLinecap="round" strokeLinejoin="round" />
    </>
  ),
};
