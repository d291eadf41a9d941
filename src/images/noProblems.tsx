/*
 * Draws a house with a seal, standing on a ground line.
 */
import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';
import { Seal } from './seal';

/**
 * The roof spans x 12 to 84 over walls from 20 to 76 and comes after them to cover the gable
 * outline. Walls and door both end on the ground at y 74.
 */
export const noProblems: Drawing = {
  width: 100,
  height: 80,
  shapes: (
    <>
      <Path d="M6 74H94" stroke={themeColors.line} strokeWidth="4" strokeLinecap="round" />
      <Path d="M20 36 48 12 76 36V74H20Z" fill={themeColors.white} stroke={themeColors.main} strokeWidth="3" strokeLinejoin="round" />
      <Path d="M12 40 48 9 84 40" fill="none" stroke={themeColors.secondary} strokeWidth="6" strokeLinecap="round" strokeLinejoin="round" />
      <Rect x="29" y="42" width="14" height="13" rx="2" fill="#BFE3F5" />
      <Path d="M51 74V50A3 3 0 0 1 54 47H63A3 3 0 0 1 66 50V74Z" fill={themeColors.yellowStarReview} />
      <Seal x={80} y={58} />
    </>
  ),
};
