import { Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';
import { Person } from './person';
import { Seal } from './seal';

/** A good profile photo between two bad ones. */
export const profilePhoto: Drawing = {
  width: 240,
  height: 130,
  shapes: (
    <>
      <Rect x="14" y="36" width="56" height="62" rx="6" fill={themeColors.white} />
      <Person x={42} y={66} scale={0.55} color={themeColors.gray} />
      <Rect x="170" y="36" width="56" height="62" rx="6" fill={themeColors.white} />
      <Person x={171} y={68} scale={0.55} color={themeColors.gray} />
      <Person x={198} y={68} scale={0.55} color={themeColors.gray} />
      <Rect x="76" y="14" width="88" height="98" rx="8" fill={themeColors.lightGreen} stroke={themeColors.white} strokeWidth="4" />
      <Person x={84} y={35} scale={1.5} />
      <Seal x={162} y={108} />
    </>
  ),
};
