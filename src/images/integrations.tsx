/*
 * Draws the pictures about linking accounts, moving home and changing prices. Small sign
 * components scale a logo to a requested size, and the logo, sync and integrated drawings place
 * them on their own canvases. The remaining drawings are built directly from shapes, people and
 * the house. Within a drawing, later shapes cover earlier ones, so the order of the elements is
 * part of the picture.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import { house } from './ardenic';
import type { Drawing } from './drawing';
import { Person } from './person';
import { rotamint } from './rotamint';

/**
 * These colours are read once, when the module loads.
 */
const { rotamintMain, rotamintLight, secondary, white, line, main, yellowStarReview } = themeColors;

/**
 * Top left corner and side length of a square sign, in units of the drawing that holds it.
 */
type Place = { x: number; y: number; size: number };

/**
 * Treats the logo as 60 units wide, so size 84 gives a scale of 1.4.
 */
const RotamintSign = ({ x, y, size }: Place) => <G transform={`translate(${x} ${y}) scale(${size / 60})`}>{rotamint.shapes}</G>;
/**
 * Built on a grid of 32 units, unlike the 60 of the other two signs. Its corner radius of 7 in 32
 * nearly matches the 13 in 60 of ZelmoSign, so the tiles look alike side by side.
 */
const ArdenicSign = ({ x, y, size }: Place) => (
  <G transform={`translate(${x} ${y}) scale(${size / 32})`}>
    <Rect width="32" height="32" rx="7" fill={white} />
    <G transform="translate(4 4)">{house.shapes}</G>
  </G>
);
const ZelmoSign = ({ x, y, size }: Place) => (
  <G transform={`translate(${x} ${y}) scale(${size / 60})`}>
    <Rect width="60" height="60" rx="13" fill={main} />
    <Path d="M18 19H42L19 42H43" fill="none" stroke={white} strokeWidth="7" strokeLinejoin="round" strokeLinecap="round" />
  </G>
);

/**
 * The sign covers x 50 to 150 and y 10 to 110, which centres it.
 */
export const rotamintLogo: Drawing = { width: 200, height: 120, shapes: <RotamintSign x={50} y={10} size={100} /> };

/**
 * The rows are 20 high and 26 apart, so 6 units stay free between them. Their dots alternate
 * between the colours of the two people, rotamintLight first and secondary next.
 */
export const rotamintDemo: Drawing = {
  width: 240,
  height: 160,
  shapes: (
    <>
      <Rect x="76" y="6" width="88" height="148" rx="12" fill={white} stroke={rotamintMain} strokeWidth="4" />
      <Rect x="88" y="20" width="64" height="14" rx="4" fill={rotamintMain} />
      {[42, 68, 94, 120].map((y, i) => (
        <G key={y}>
          <Rect x="88" y={y} width="64" height="20" rx="4" fill={i % 2 ? themeColors.lightGreen : themeColors.rotamintSecondary} />
          <Circle cx="98" cy={y + 10} r="5" fill={i % 2 ? secondary : rotamintLight} />
          <Path d={`M108 ${y + 10}H144`} stroke={line} strokeWidth="4" strokeLinecap="round" />
        </G>
      ))}
      <Person x={14} y={84} color={secondary} />
      <Person x={178} y={84} color={rotamintLight} />
    </>
  ),
};

/**
 * The signs end at x 80 and start again at 160. The arrows run from 94 to 146, which leaves 14
 * units free on both sides.
 */
export const syncAccounts: Drawing = {
  width: 240,
  height: 140,
  shapes: (
    <>
      <ZelmoSign x={16} y={38} size={64} />
      <RotamintSign x={160} y={38} size={64} />
      <G fill="none" stroke={rotamintLight} strokeWidth="5" strokeLinecap="round" strokeLinejoin="round">
        <Path d="M94 58H146M136 48 146 58 136 68" />
        <Path d="M146 84H94M104 74 94 84 104 94" />
      </G>
    </>
  ),
};

/**
 * The disc has no centre of its own and sits at the group's origin, so x and y give its middle,
 * not a corner as in Place.
 */
const Tick = ({ x, y }: { x: number; y: number }) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle r="18" fill={themeColors.success} stroke={white} strokeWidth="4" />
    <Path d="M-8 0 -2 6 8 -5" fill="none" stroke={white} strokeWidth="4" strokeLinecap="round" strokeLinejoin="round" />
  </G>
);

/**
 * The first sign ends at 36 + 84 = 120, exactly where the second starts. The tick is centred on
 * that seam at the signs' lower edge, 28 + 84 = 112. Moving or resizing a sign means moving the
 * tick too.
 */
export const rotamintIntegrated: Drawing = {
  width: 240,
  height: 140,
  shapes: (
    <>
      <ZelmoSign x={36} y={28} size={84} />
      <RotamintSign x={120} y={28} size={84} />
      <Tick x={120} y={112} />
    </>
  ),
};

/**
 * Keeps the positions of rotamintIntegrated so that both pictures line up.
 */
export const ardenicIntegrated: Drawing = {
  width: 240,
  height: 140,
  shapes: (
    <>
      <ArdenicSign x={36} y={28} size={84} />
      <RotamintSign x={120} y={28} size={84} />
      <Tick x={120} y={112} />
    </>
  ),
};

export const ardenicLogo: Drawing = { width: 200, height: 120, shapes: <ArdenicSign x={50} y={10} size={100} /> };

/**
 * The lower box ends at 88 + 32 = 120, the top edge of the ground line, which is 4 thick around y
 * 122. The upper box ends at 88, where the lower one begins. The wheels come after the van body
 * and the ground to cover both.
 */
export const mover: Drawing = {
  width: 240,
  height: 140,
  shapes: (
    <>
      <Path d="M10 122H230" stroke={line} strokeWidth="4" strokeLinecap="round" />
      <Rect x="70" y="34" width="94" height="72" rx="6" fill={themeColors.ardenic.purple} />
      <Path d="M164 56H192L212 82V106H164Z" fill={themeColors.ardenic.pink} />
      <Path d="M172 64H189L201 82H172Z" fill={white} />
      <G transform="translate(99 52) scale(1.5)">{house.shapes}</G>
      {[96, 188].map((x) => (
        <Circle key={x} cx={x} cy="108" r="14" fill={themeColors.text} stroke={white} strokeWidth="5" />
      ))}
      <Rect x="18" y="88" width="34" height="32" fill="#E8B878" />
      <Rect x="24" y="62" width="26" height="26" fill={yellowStarReview} />
      <Path d="M35 88V100M37 62V72" stroke={white} strokeWidth="5" />
    </>
  ),
};

/**
 * The circle's radius is half the canvas, so it touches all four edges.
 */
export const portrait: Drawing = {
  width: 64,
  height: 64,
  shapes: (
    <>
      <Circle cx="32" cy="32" r="32" fill={themeColors.ardenic.lightPink} />
      <Person x={13} y={12} scale={0.8} color={themeColors.ardenic.purple} />
    </>
  ),
};

/**
 * Bars grow upwards from the ground line: y falls by 20 per step while the height rises by 20, so
 * their sum stays 150. Step 2 has y 72 and height 78. Changing one factor alone would lift the
 * bars off the line. The last bar, step 3, gets the accent colour.
 */
export const priceChange: Drawing = {
  width: 340,
  height: 180,
  shapes: (
    <>
      <Rect width="340" height="180" fill={themeColors.lightGreen} />
      <Path d="M40 150H300" stroke={main} strokeWidth="4" strokeLinecap="round" />
      {[0, 1, 2, 3].map((step) => (
        <Rect
          key={step}
          x={62 + step * 46}
          y={112 - step * 20}
          width="30"
          height={38 + step * 20}
          rx="4"
          fill={step === 3 ? secondary : white}
        />
      ))}
      <Path
        d="M62 86 250 24M228 22 250 24 240 44"
        fill="none"
        stroke={themeColors.warning}
        strokeWidth="6"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx="272" cy="104" r="30" fill={yellowStarReview} stroke={white} strokeWidth="5" />
      <Path
        d="M281 95C277 89 263 90 263 98 263 107 282 101 282 111 282 119 266 120 261 113M272 84V124"
        fill="none"
        stroke={white}
        strokeWidth="5"
        strokeLinecap="round"
      />
    </>
  ),
};
