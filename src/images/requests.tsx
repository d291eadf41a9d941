/*
 * Draws an open envelope with a question mark on the letter inside. The order matters: back,
 * letter, mark, then the front, which hides the letter's lower corners.
 */
import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * The mark's dot is a line only half a unit long; its round caps make it visible.
 */
export const requests: Drawing = {
  width: 96,
  height: 80,
  shapes: (
    <>
      <Path d="M10 34 48 8 86 34V74H10Z" fill={themeColors.main} />
      <Rect x="20" y="16" width="56" height="48" rx="5" fill={themeColors.white} stroke={themeColors.main} strokeWidth="3" />
      <Path
        d="M41 30A7 7 0 1 1 49.500 36.700Q48 37.500 48 41M48 47.500V48"
        fill="none"
        stroke={themeColors.warning}
        strokeWidth="4.500"
        strokeLinecap="round"
      />
      <Path
        d="M10 38 48 62 86 38V72A5 5 0 0 1 81 77H15A5 5 0 0 1 10 72Z"
        fill={themeColors.lightGreen}
        stroke={themeColors.main}
        strokeWidth="3"
      />
    </>
  ),
};
