/*
 * Draws an identity card with a photo, text lines and a seal.
 */
import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';
import { Person } from './person';
import { Seal } from './seal';

/**
 * The header path repeats the card's corner radius of 10, so change both together. The seal comes
 * last to lie over the card near its corner at 192, 112.
 */
export const idCard: Drawing = {
  width: 240,
  height: 130,
  shapes: (
    <>
      <Rect x="42" y="20" width="150" height="92" rx="10" fill={themeColors.white} />
      <Path d="M42 30Q42 20 52 20H182Q192 20 192 30V38H42Z" fill={themeColors.main} />
      <Rect x="54" y="48" width="46" height="52" rx="5" fill={themeColors.lightGreen} />
      <Person x={58} y={59} scale={0.79} />
      <Path d="M112 56H176M112 70H176M112 84H150" stroke={themeColors.lightGreySecondary} strokeWidth="5" strokeLinecap="round" />
      <Seal x={186} y={102} />
    </>
  ),
};
