/*
 * Draws a receipt with a round percent badge that overlaps its right edge, so the badge has to be
 * painted after the receipt.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * The percent sign is a slash from 104 72 to 120 52, whose midpoint is the badge's centre, 112 62,
 * with a dot on either side.
 */
export const salesTax: Drawing = {
  width: 160,
  height: 100,
  shapes: (
    <>
      <Path d="M42 6H104V94L94 87 84 94 73 87 63 94 52 87 42 94Z" fill={themeColors.white} stroke={themeColors.main} strokeWidth="3" />
      <Path d="M54 24H92M54 37H92M54 50H78" stroke={themeColors.line} strokeWidth="4" strokeLinecap="round" />
      <Rect x="54" y="62" width="38" height="10" rx="3" fill={themeColors.lightGreen} />
      <Circle cx="112" cy="62" r="22" fill={themeColors.yellowStarReview} />
      <Path d="M104 72 120 52" stroke={themeColors.white} strokeWidth="4" strokeLinecap="round" />
      <Circle cx="105" cy="56" r="4" fill={themeColors.white} />
      <Circle cx="119" cy="69" r="4" fill={themeColors.white} />
    </>
  ),
};
