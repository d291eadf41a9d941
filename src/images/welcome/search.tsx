/*
 * Draws a magnifying glass with a house in its lens.
 */
import { Circle, Path } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';

/**
 * The handle is painted first: it starts at 41 47, under the lens's outline, so the lens covers
 * its upper end and the two look joined.
 */
export const search: Drawing = {
  width: 60,
  height: 66,
  shapes: (
    <>
      <Path d="M41 47 53 60" stroke={themeColors.text} strokeWidth="7" strokeLinecap="round" />
      <Circle cx="27" cy="29" r="22" fill={themeColors.lightGreen} stroke={themeColors.main} strokeWidth="5" />
      <Path d="M18 41V28L27 20 36 28V41Z" fill={themeColors.white} />
      <Path d="M14 30 27 18 40 30" fill="none" stroke={themeColors.text} strokeWidth="3" strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M24.5 41V33H29.5V41Z" fill={themeColors.yellowStarReview} />
    </>
  ),
};
