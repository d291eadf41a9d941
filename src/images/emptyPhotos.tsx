/*
 * Draws two stacked photos with a plus badge, for a place that has no photos yet.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * The hills span x 20 to 116 and end at y 102, which leaves 6 units to the frame's edge at 14, 122
 * and 108.
 */
export const emptyPhotos: Drawing = {
  width: 150,
  height: 120,
  shapes: (
    <>
      <Rect x="32" y="10" width="104" height="78" rx="8" fill={themeColors.lightGreySecondary} />
      <Rect x="14" y="26" width="108" height="82" rx="8" fill={themeColors.white} stroke={themeColors.main} strokeWidth="4" />
      <Circle cx="42" cy="52" r="9" fill={themeColors.yellowStarReview} />
      <Path d="M20 98L52 68L70 84L92 60L116 88V98A4 4 0 0 1 112 102H24A4 4 0 0 1 20 98Z" fill={themeColors.secondary} />
      <Circle cx="120" cy="98" r="18" fill={themeColors.main} />
      <Path d="M120 89V107M111 98H129" stroke={themeColors.white} strokeWidth="4" strokeLinecap="round" />
    </>
  ),
};
