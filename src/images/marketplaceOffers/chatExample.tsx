/*
 * Draws two people exchanging messages in speech bubbles.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';
import { Person } from '../person';

/**
 * The tails are separate triangles in their bubble's colour. They start inside the bubble, at y 76
 * above the edge at 80 and at y 170 above the edge at 174, so no seam shows between the two.
 */
export const chatExample: Drawing = {
  width: 260,
  height: 200,
  shapes: (
    <>
      <Circle cx="130" cy="100" r="96" fill={themeColors.lightGreen} />
      <Rect x="64" y="18" width="150" height="62" rx="12" fill={themeColors.white} />
      <Path d="M76 76V96L98 78Z" fill={themeColors.white} />
      <Path d="M82 38H194M82 56H160" stroke={themeColors.lightGreySecondary} strokeWidth="7" strokeLinecap="round" />
      <Person x={22} y={86} scale={0.9} color={themeColors.orange} />
      <Rect x="50" y="118" width="140" height="56" rx="12" fill={themeColors.main} />
      <Path d="M178 170V190L156 172Z" fill={themeColors.main} />
      <Path d="M68 137H172M68 154H138" stroke={themeColors.white} strokeWidth="7" strokeLinecap="round" />
      <Person x={196} y={140} scale={0.9} />
    </>
  ),
};
