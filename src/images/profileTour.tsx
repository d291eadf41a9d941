/*
 * Provides three static pictures that share one size, one background and one star helper. Each
 * picture spreads the size and puts the background first, because shapes paint in source order and
 * an opaque ground would hide what came before it.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';
import { Person } from './person';
import { Seal } from './seal';

/**
 * The ground repeats these two numbers, so change both together.
 */
const size = { width: 280, height: 160 };
const ground = <Rect width="280" height="160" fill={themeColors.lightGreen} />;

/**
 * The outline is drawn around 0 0 and then moved, so x and y give the star's centre. It reaches 11
 * units to each side: stars at 118 and 140 touch at x 129.
 */
const star = (x: number, y: number) => (
  <Path
    d="M0-11 3.4-3.6 11-2.8 5.4 2.6 7 10.4 0 6.4-7 10.4-5.4 2.6-11-2.8-3.4-3.6Z"
    fill={themeColors.yellowStarReview}
    transform={`translate(${x} ${y})`}
  />
);

/**
 * The phone's frame ends at y 176 (16 + 160), below the drawing's height, so its lower corners
 * fall outside.
 */
export const introduction: Drawing = {
  ...size,
  shapes: (
    <>
      {ground}
      <Rect x="84" y="16" width="112" height="160" rx="12" fill={themeColors.text} />
      <Rect x="91" y="28" width="98" height="140" rx="4" fill={themeColors.white} />
      <Rect x="91" y="28" width="98" height="44" fill={themeColors.main} />
      <Circle cx="140" cy="68" r="24" fill={themeColors.white} />
      <Person x={122} y={48} scale={0.75} />
      {star(118, 108)}
      {star(140, 108)}
      {star(162, 108)}
      <Path d="M104 130H176M104 144H156" stroke={themeColors.lightGreySecondary} strokeWidth="5" strokeLinecap="round" />
      <Seal x={200} y={42} />
    </>
  ),
};

/**
 * Each step is 20 higher than the one before and ends at y 160, so y and height must add up to
 * 160. The person is 52 × 0.8 = 41.6 high and starts at y 42, so the feet meet the middle step at
 * 84.
 */
export const accessLevel: Drawing = {
  ...size,
  shapes: (
    <>
      {ground}
      <G fill={themeColors.main}>
        <Rect x="40" y="124" width="40" height="36" />
        <Rect x="80" y="104" width="40" height="56" opacity="0.85" />
        <Rect x="120" y="84" width="40" height="76" opacity="0.7" />
        <Rect x="160" y="64" width="40" height="96" opacity="0.55" />
        <Rect x="200" y="44" width="40" height="116" fill={themeColors.secondary} />
      </G>
      <Person x={122} y={42} scale={0.8} />
      <Path d="M220 44V8" stroke={themeColors.text} strokeWidth="4" strokeLinecap="round" />
      <Path d="M222 8H248L240 17 248 26H222Z" fill={themeColors.orange} />
    </>
  ),
};

/**
 * The cards are 74 wide with gaps of 9. The clock and the stars centre on theirs: 103 + 37 = 140
 * and 186 + 37 = 223.
 */
export const improving: Drawing = {
  ...size,
  shapes: (
    <>
      {ground}
      <G fill={themeColors.white}>
        <Rect x="20" y="30" width="74" height="100" rx="8" />
        <Rect x="103" y="30" width="74" height="100" rx="8" />
        <Rect x="186" y="30" width="74" height="100" rx="8" />
      </G>
      <Person x={26} y={54} scale={0.7} color={themeColors.secondary} />
      <Person x={52} y={60} scale={0.75} />
      <Circle cx="140" cy="80" r="25" fill="none" stroke={themeColors.main} strokeWidth="6" />
      <Path d="M140 65V80L150 88" fill="none" stroke={themeColors.orange} strokeWidth="5" strokeLinecap="round" strokeLinejoin="round" />
      {star(223, 60)}
      {star(210, 86)}
      {star(236, 86)}
      <Path d="M40 148 110 142 180 146 244 138" fill="none" stroke={themeColors.main} strokeWidth="4" strokeLinecap="round" />
    </>
  ),
};
