/*
 * Draws a person on a round backdrop beside a speech bubble that holds five stars and two lines of
 * text.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';
import { Person } from './person';

/**
 * Centred on 0 0 and 14 wide, so the spacing of 18 below leaves gaps of 4.
 */
const star = 'M0-7 2-2 7-2 3 1 5 7 0 3-5 7-3 1-7-2-2-2Z';

/**
 * The bubble's tail starts at y 80, inside the bubble that ends at 84, so no seam shows.
 */
export const references: Drawing = {
  width: 240,
  height: 130,
  shapes: (
    <>
      <Circle cx="62" cy="68" r="46" fill={themeColors.lightGreen} />
      <Person x={38} y={48} scale={1} />
      <Rect x="102" y="22" width="116" height="62" rx="10" fill={themeColors.main} />
      <Path d="M112 80V98L132 82Z" fill={themeColors.main} />
      <G fill={themeColors.yellowStarReview}>
        {[124, 142, 160, 178, 196].map((x) => (
          <Path key={x} d={star} transform={`translate(${x} 42)`} />
        ))}
      </G>
      <Path d="M118 60H202M118 71H176" stroke={themeColors.white} strokeWidth="4" strokeLinecap="round" />
    </>
  ),
};
