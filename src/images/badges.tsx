/*
 * Builds each badge from a coloured seal and a white symbol on top. The keys of `symbols` define
 * which types exist: `BadgeType` is derived from them, and `colors` needs an entry for each, so a
 * new symbol without a colour doesn't compile. Only the seal turns grey for a badge that isn't
 * held.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * `as const` keeps `'round'` a literal type, which the line props of the SVG elements expect
 * instead of any string. Props written after the spread win, as in the handle of the magnifier,
 * which is 5 wide instead of 3.5.
 */
const line = { fill: 'none', stroke: themeColors.white, strokeWidth: 3.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const symbols = {
  /** A lock, because bonding covers the customer's losses. */
  BONDING: (
    <>
      <Path d="M24 29V23A8 8 0 0 1 40 23V29" {...line} />
      <Rect x="20" y="28" width="24" height="17" rx="3" fill={themeColors.white} />
    </>
  ),
  LIABILITY_INSURANCE: (
    <>
      <Path d="M16 32A16 16 0 0 1 48 32Z" fill={themeColors.white} />
      <Path d="M32 13V44A4 4 0 0 1 24 44" {...line} />
    </>
  ),
  BACKGROUND_CHECK: (
    <>
      <Circle cx="30" cy="29" r="13" {...line} />
      <Path d="M40 39 47 46" {...line} strokeWidth={5} />
      <Circle cx="30" cy="25" r="4" fill={themeColors.white} />
      <Path d="M22.5 37C23 32 26 30.5 30 30.5S37 32 37.5 37" fill={themeColors.white} />
    </>
  ),
  LICENSE: (
    <>
      <Rect x="16" y="17" width="32" height="23" rx="3" {...line} />
      <Path d="M22 25H34M22 32H29" {...line} strokeWidth={3} />
      <Path d="M36 36V49L40.5 45 45 49V36Z" fill={themeColors.white} />
      <Circle cx="40.5" cy="33" r="6" fill={themeColors.white} />
    </>
  ),
} satisfies Record<string, ReactNode>;

/**
 * `satisfies` checks the symbols without widening their type, so this is a union of the four
 * names. An annotation with `Record` would make it `string`.
 */
export type BadgeType = keyof typeof symbols;

const colors: Record<BadgeType, string> = {
  BONDING: themeColors.main,
  LIABILITY_INSURANCE: themeColors.deepBlue,
  BACKGROUND_CHECK: themeColors.warning,
  LICENSE: themeColors.success,
};

/** Badge that marketplace cleaners can earn. It is grey until then. */
export const badgePicture = (type: BadgeType, isHeld = true): Drawing => ({
  width: 64,
  height: 64,
  shapes: (
    <G>
      <Path
        d="M32 1 40 6 49.5 6 53 15 61 20 59 32 61 44 53 49 49.5 58 40 58 32 63 24 58 14.5 58 11 49 3 44 5 32 3 20 11 15 14.5 6 24 6Z"
        fill={isHeld ? colors[type] : themeColors.lightGreySecondary}
        stroke={isHeld ? colors[type] : themeColors.lightGreySecondary}
        strokeWidth="2"
        strokeLinejoin="round"
      />
      {symbols[type]}
    </G>
  ),
});
