/*
 * Draws a square tile with a person in front of a white house.
 */
import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';
import { Person } from '../person';

/**
 * The roof line runs from x 21 to 59, past the walls at 24 and 56. The person comes last to stay
 * in front.
 */
export const host: Drawing = {
  width: 64,
  height: 64,
  shapes: (
    <>
      <Rect width="64" height="64" rx="8" fill={themeColors.lightGreen} />
      <Path d="M24 64V29L40 14 56 29V64Z" fill={themeColors.white} />
      <Path d="M21 31 40 13 59 31" fill="none" stroke={themeColors.text} strokeWidth="4" strokeLinecap="round" strokeLinejoin="round" />
      <Rect x="43" y="35" width="8" height="10" fill={themeColors.yellowStarReview} />
      <Person x={8} y={30.4} scale={0.65} color={themeColors.orange} />
    </>
  ),
};
