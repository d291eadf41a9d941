/*
 * Draws two pictures for empty lists: a speech bubble with three hollow stars, and a filter
 * funnel.
 */
import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * Centred on 0 0 and 22 wide, so a translation places the star's centre.
 */
const STAR = 'M0-11 3.4-3.6 11-2.8 5.4 2.6 7 10.4 0 6.4-7 10.4-5.4 2.6-11-2.8-3.4-3.6Z';

/**
 * The stars stand 26 apart around x 60, the middle of the bubble. Its tail begins at y 70, 4 units
 * inside the bubble's lower edge, to join without a gap.
 */
export const noReviews: Drawing = {
  width: 120,
  height: 100,
  shapes: (
    <>
      <Path d="M30 70V94L54 70Z" fill={themeColors.lightGreen} />
      <Rect x="8" y="10" width="104" height="64" rx="10" fill={themeColors.lightGreen} />
      {[34, 60, 86].map((x) => (
        <Path key={x} d={STAR} fill={themeColors.white} stroke={themeColors.main} strokeWidth="2" transform={`translate(${x} 34)`} />
      ))}
      <Path d="M26 58H94" stroke={themeColors.white} strokeWidth="5" strokeLinecap="round" />
    </>
  ),
};

export const noMatches: Drawing = {
  width: 100,
  height: 100,
  shapes: (
    <>
      <Path
        d="M10 16H90L60 52V84L40 94V52Z"
        fill={themeColors.lightGreen}
        stroke={themeColors.main}
        strokeWidth="5"
        strokeLinejoin="round"
      />
      <Path d="M24 28H76" stroke={themeColors.white} strokeWidth="5" strokeLinecap="round" />
    </>
  ),
};
