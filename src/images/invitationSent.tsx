/*
 * Draws a paper plane with a dotted trail on a round background.
 */
import { Circle, Path } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * Round caps add 2 units at both ends of a dash, so "2 9" shows marks 4 thick, 6 long and 5 apart.
 * The darker fold shares the corners 104, 70 and 160, 14 with the plane.
 */
export const invitationSent: Drawing = {
  width: 200,
  height: 110,
  shapes: (
    <>
      <Circle cx="100" cy="55" r="52" fill={themeColors.lightGreen} />
      <Path
        d="M14 92C48 102 72 92 84 70"
        fill="none"
        stroke={themeColors.secondary}
        strokeWidth="4"
        strokeDasharray="2 9"
        strokeLinecap="round"
      />
      <Path d="M70 50 160 14 128 88 104 70Z" fill={themeColors.white} stroke={themeColors.main} strokeWidth="3" strokeLinejoin="round" />
      <Path d="M104 70 160 14 116 79 104 92Z" fill={themeColors.main} />
    </>
  ),
};
