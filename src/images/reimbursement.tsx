/*
 * Draws a receipt, a spray bottle and a large coin on a round backdrop, all static and in a 260 by
 * 160 space. The coin comes after the bottle because it covers the bottle's lower corner.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * The receipt's zigzag runs from x 142 to 70 in steps of 9, alternating between y 132 and 125. The
 * bottle's label repeats the body's x range, 148 to 176. The coin and its dollar sign are both
 * centred on 176 112, so they must move together.
 */
export const reimbursement: Drawing = {
  width: 260,
  height: 160,
  shapes: (
    <>
      <Circle cx="130" cy="80" r="74" fill={themeColors.lightGreen} />
      <Path
        d="M70 24H142V132L133 125 124 132 115 125 106 132 97 125 88 132 79 125 70 132Z"
        fill={themeColors.white}
        stroke={themeColors.main}
        strokeWidth="3"
        strokeLinejoin="round"
      />
      <Path d="M82 44H118M82 60H130M82 76H130" stroke={themeColors.line} strokeWidth="5" strokeLinecap="round" />
      <Path d="M82 98H100M114 98H130" stroke={themeColors.text} strokeWidth="6" strokeLinecap="round" />
      <Rect x="154" y="34" width="16" height="10" rx="2" fill={themeColors.text} />
      <Path d="M162 34V26H182" fill="none" stroke={themeColors.text} strokeWidth="5" strokeLinecap="round" />
      <Path d="M148 52A8 8 0 0 1 156 44H168A8 8 0 0 1 176 52V92H148Z" fill={themeColors.secondary} />
      <Rect x="148" y="60" width="28" height="18" fill={themeColors.white} />
      <Circle cx="176" cy="112" r="24" fill={themeColors.yellowStarReview} stroke={themeColors.white} strokeWidth="4" />
      <Path
        d="M184 104C180 99 168 100 168 107 168 114 185 110 185 118 185 125 171 126 167 119M176 95V129"
        fill="none"
        stroke={themeColors.white}
        strokeWidth="4"
        strokeLinecap="round"
      />
    </>
  ),
};
