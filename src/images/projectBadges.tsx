/*
 * Draws three 24 by 24 badges: a filled shape with a white line mark on top. The two quality
 * badges share the shield outline and differ in colour and mark.
 */
import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

const size = { width: 24, height: 24 };
const shield = 'M12 1.5 21 5V11.5C21 17 17.2 21 12 22.8 6.8 21 3 17 3 11.5V5Z';
/**
 * Without `fill: 'none'`, SVG would fill the open paths. `as const` keeps 'round' a literal type,
 * which the spread into `Path` needs.
 */
const mark = { fill: 'none', stroke: themeColors.white, strokeWidth: 2.6, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Marks projects from Rotamint, the scheduling app. */
export const rotamint: Drawing = {
  ...size,
  shapes: (
    <>
      <Rect x="1" y="1" width="22" height="22" rx="6" fill={themeColors.rotamintMain} />
      <Path d="M8.5 18V6.5H12.5A3.4 3.4 0 0 1 12.5 13.3H8.5M12.5 13.3 16 18" {...mark} />
    </>
  ),
};

export const qualityPassed: Drawing = {
  ...size,
  shapes: (
    <>
      <Path d={shield} fill={themeColors.success} />
      <Path d="M7.8 12.2 10.8 15.2 16.2 9" {...mark} />
    </>
  ),
};

export const qualityFailed: Drawing = {
  ...size,
  shapes: (
    <>
      <Path d={shield} fill={themeColors.red} />
      <Path d="M8.8 8.8 15.2 15.2M15.2 8.8 8.8 15.2" {...mark} />
    </>
  ),
};
