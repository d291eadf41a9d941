/*
 * Draws an open envelope with a letter sticking out.
 */
import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * Order gives the depth: back, letter, front pocket, folds. The letter reaches down to y 74, but
 * the pocket covers it from y 68 at the middle.
 */
export const envelope: Drawing = {
  width: 100,
  height: 100,
  shapes: (
    <>
      <Path d="M10 42 50 14 90 42V88H10Z" fill={themeColors.main} />
      <Rect x="20" y="22" width="60" height="52" rx="4" fill={themeColors.white} stroke={themeColors.lightGreen} strokeWidth="2" />
      <Path d="M30 36H70M30 46H58" stroke={themeColors.secondary} strokeWidth="4" strokeLinecap="round" />
      <Path d="M10 42 50 68 90 42V84A4 4 0 0 1 86 88H14A4 4 0 0 1 10 84Z" fill={themeColors.secondary} />
      <Path d="M12 87 42 63M88 87 58 63" stroke={themeColors.white} strokeWidth="3" strokeLinecap="round" />
    </>
  ),
};
