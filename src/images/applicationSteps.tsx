/*
 * Draws a picture for each step of the application, as SVG shapes on the same green disc. The
 * position in the list is all that ties a picture to its step, so a new or moved entry shifts the
 * ones after it.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';
import { Person } from './person';

/**
 * Spread into each entry, so that the coordinates of all the pictures refer to the same box.
 */
const size = { width: 80, height: 80 };
/**
 * Has to come first in each picture, because SVG paints later shapes over earlier ones. The radius
 * of 38 around 40 leaves 2 units free on each side.
 */
const ground = <Circle cx="40" cy="40" r="38" fill={themeColors.lightGreen} />;
/**
 * Ten corners around the origin, so that `translate` sets the centre. A minus sign also separates
 * numbers: `0-10` is the point 0, -10. In the fourth picture, the speech bubble without its tail
 * spans x 34 to 71 and y 13 to 37, which puts the star at 52.5, 25. In the last one, the scale
 * applies before the shift, so the star reaches from 37 - 23 = 14 to 37 + 23 = 60 across.
 */
const star = 'M0-10 3-3 10-3 4.5 1.5 7 9 0 4.5-7 9-4.5 1.5-10-3-3-3Z';

/** In the order of the steps: experience, service area, profile, references and waiting for them. */
export const applicationSteps: readonly Drawing[] = [
  {
    ...size,
    shapes: (
      <>
        {ground}
        <Path d="M30 34H48V62A5 5 0 0 1 43 67H35A5 5 0 0 1 30 62Z" fill={themeColors.main} />
        <Path d="M33 27H45L48 34H30Z" fill={themeColors.text} />
        <Path d="M33 27V19H52V25H45V27Z" fill={themeColors.text} />
        <Path d="M33 22 26 27" stroke={themeColors.text} strokeWidth="4" strokeLinecap="round" />
        <Rect x="34" y="43" width="10" height="12" rx="2" fill={themeColors.white} />
        <G fill={themeColors.warning}>
          <Circle cx="59" cy="19" r="2" />
          <Circle cx="59" cy="26" r="2" />
          <Circle cx="65" cy="22" r="2" />
        </G>
      </>
    ),
  },
  {
    ...size,
    shapes: (
      <>
        {ground}
        <Path d="M14 50 31 44 49 50 66 44V62L49 68 31 62 14 68Z" fill={themeColors.white} stroke={themeColors.main} strokeWidth="2.5" />
        <Path d="M31 44V62M49 50V68" stroke={themeColors.main} strokeWidth="2" />
        <Path d="M40 56C31 44 27 38 27 30A13 13 0 0 1 53 30C53 38 49 44 40 56Z" fill={themeColors.warning} />
        <Circle cx="40" cy="30" r="5" fill={themeColors.white} />
      </>
    ),
  },
  {
    ...size,
    shapes: (
      <>
        {ground}
        <Rect x="17" y="14" width="46" height="54" rx="5" fill={themeColors.white} stroke={themeColors.main} strokeWidth="2.5" />
        <Person x={27} y={20} scale={0.54} />
        <Path d="M25 55H55M25 61H45" stroke={themeColors.midGrey} strokeWidth="2.5" strokeLinecap="round" />
      </>
    ),
  },
  {
    ...size,
    shapes: (
      <>
        {ground}
        <Person x={12} y={34} scale={0.6} />
        <Path d="M38 13H67A4 4 0 0 1 71 17V33A4 4 0 0 1 67 37H49L42 44V37H38A4 4 0 0 1 34 33V17A4 4 0 0 1 38 13Z" fill={themeColors.main} />
        <Path d={star} transform="translate(52.5 25)" fill={themeColors.yellowStarReview} />
      </>
    ),
  },
  {
    ...size,
    shapes: (
      <>
        {ground}
        <Path d={star} transform="translate(37 37) scale(2.3)" fill={themeColors.yellowStarReview} />
        <Circle cx="58" cy="58" r="13" fill={themeColors.main} stroke={themeColors.white} strokeWidth="3" />
        <Path d="M58 51V58L63 61" fill="none" stroke={themeColors.white} strokeWidth="2.5" strokeLinecap="round" />
      </>
    ),
  },
];
