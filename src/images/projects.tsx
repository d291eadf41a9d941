/*
 * Draws a clipboard with a checklist, and a broom painted last so that it overlaps the board's
 * right edge.
 */
import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * Ticks stand beside the lines at y 28 and 44 only; the third line, at y 60, is shorter and has
 * none, like a task still open.
 */
export const projects: Drawing = {
  width: 96,
  height: 80,
  shapes: (
    <>
      <Rect x="14" y="8" width="52" height="68" rx="7" fill={themeColors.white} stroke={themeColors.main} strokeWidth="3" />
      <Rect x="28" y="3" width="24" height="11" rx="4" fill={themeColors.main} />
      <Path d="M36 28H56M36 44H56M36 60H50" stroke={themeColors.line} strokeWidth="4" strokeLinecap="round" />
      <Path d="M22 28 25 31 30 25M22 44 25 47 30 41" fill="none" stroke={themeColors.success} strokeWidth="3.5" strokeLinecap="round" />
      <Path d="M84 8 72 44" stroke={themeColors.text} strokeWidth="4" strokeLinecap="round" />
      <Path d="M64 41 80 46 78 54 61 49Z" fill={themeColors.main} />
      <Path d="M60 52 77 57 74 76H52Z" fill={themeColors.yellowStarReview} />
    </>
  ),
};
