/*
 * Draws a small hand with one finger pointing up.
 */
import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';

/**
 * The finger runs down to y 18, inside the hand that starts at 14. Both have the same colour, so
 * they look like one shape.
 */
export const pointingFinger: Drawing = {
  width: 19,
  height: 30,
  shapes: (
    <>
      <Path d="M7 18V4" fill="none" stroke="#F6C9A8" strokeWidth="4.5" strokeLinecap="round" />
      <Path d="M3 14H16Q18 14 18 17V20Q18 24 13 24H8Q3 24 3 19Z" fill="#F6C9A8" />
      <Path d="M11 14V17M14.5 14V17" stroke="#D9A07A" strokeWidth="1" strokeLinecap="round" />
      <Rect x="4" y="24" width="12" height="6" rx="1.5" fill={themeColors.secondary} />
    </>
  ),
};
