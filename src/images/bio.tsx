/*
 * Draws a profile card with a portrait, lines of text and a pencil on top. The three parts of the
 * pencil share corners and have to move together: the orange end starts at 200, 50 and 212, 62,
 * where the body stops, and the dark tip covers the body's point at 154, 108.
 */
import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';
import { Person } from './person';

export const bio: Drawing = {
  width: 240,
  height: 130,
  shapes: (
    <>
      <Rect x="36" y="18" width="160" height="94" rx="8" fill={themeColors.white} />
      <Rect x="48" y="32" width="48" height="52" rx="6" fill={themeColors.lightGreen} />
      <Person x={53} y={43} scale={0.79} />
      <Path d="M110 40H180M110 54H180M110 68H164M48 98H150" stroke={themeColors.lightGreySecondary} strokeWidth="5" strokeLinecap="round" />
      <Path d="M158 92 200 50 212 62 170 104 154 108Z" fill={themeColors.yellowStarReview} />
      <Path d="M200 50 207 43C210 40 222 52 219 55L212 62Z" fill={themeColors.orange} />
      <Path d="M158 92 170 104 154 108Z" fill={themeColors.text} />
    </>
  ),
};
