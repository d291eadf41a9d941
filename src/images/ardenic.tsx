/*
 * Holds two drawings for the marketplace, a small house and a larger handshake, each with its own
 * box. Later shapes cover earlier ones: the roof lies on the walls, and the darker hand on the
 * lighter one.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

const { purple, pink, lightPink } = themeColors.ardenic;

/** Logo of Ardenic, the marketplace for move-out cleanings. */
export const house: Drawing = {
  width: 24,
  height: 24,
  shapes: (
    <>
      <Path d="M4 12V21H20V12L12 5Z" fill={purple} />
      <Path d="M2 12 12 3 22 12" fill="none" stroke={pink} strokeWidth="2.5" strokeLinecap="round" strokeLinejoin="round" />
      <Rect x="10" y="14" width="4" height="7" fill={themeColors.white} />
    </>
  ),
};

/**
 * The sleeves mirror each other: each x of one is 115 minus an x of the other, such as 6 and 109.
 * A change to one needs the same change to the other.
 */
export const handshake: Drawing = {
  width: 115,
  height: 115,
  shapes: (
    <>
      <Circle cx="57.5" cy="57.5" r="56" fill={themeColors.ardenic.grey} />
      <G strokeLinecap="round" strokeLinejoin="round">
        <Path d="M6 70 22 42 40 50 26 80Z" fill={purple} />
        <Path d="M109 70 93 42 75 50 89 80Z" fill={pink} />
        <Path d="M34 54 56 46 82 66 74 76 62 80 48 78 34 70Z" fill="#F6C9A8" />
        <Path d="M81 54 62 46 46 58 52 66 64 60 82 74 85 64Z" fill="#E8AE86" />
        <Path d="M60 80 54 74M70 78 62 70" stroke="#D9A07A" strokeWidth="2.5" />
      </G>
      <Path d="M57 18V28M40 22 44 31M74 22 70 31" stroke={lightPink} strokeWidth="4" strokeLinecap="round" />
    </>
  ),
};
