/*
 * Draws a square tile with a person beside a long-handled cleaning tool.
 */
import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';
import { Person } from '../person';

/**
 * The handle comes before the head, which starts at y 41 and so hides the handle's end at 42.
 */
export const cleaner: Drawing = {
  width: 64,
  height: 64,
  shapes: (
    <>
      <Rect width="64" height="64" rx="8" fill={themeColors.lightGreen} />
      <Person x={8} y={24} scale={0.77} />
      <Path d="M52 8V42" stroke={themeColors.text} strokeWidth="3" strokeLinecap="round" />
      <Path d="M47 41H57L60 58H44Z" fill={themeColors.yellowStarReview} />
      <Path d="M50 48 49 58M54 48 55 58" stroke={themeColors.white} strokeWidth="1.5" />
    </>
  ),
};
