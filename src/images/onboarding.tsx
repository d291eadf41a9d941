/*
 * Draws the onboarding pictures: a small route with stops, and three larger scenes about the
 * introduction, inviting customers and the schedule. The larger scenes share one canvas size and a
 * round background, which they draw first so that the rest lies on top.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';
import { Person } from './person';
import { Tick } from './seal';

/**
 * The dots come after the route and are centred on it: 14, 56 is its start and 32, 38 lies on the
 * middle stretch.
 */
export const tour: Drawing = {
  width: 60,
  height: 66,
  shapes: (
    <>
      <Path
        d="M14 56H40A9 9 0 0 0 40 38H22A9 9 0 0 1 22 20H46"
        fill="none"
        stroke={themeColors.line}
        strokeWidth="5"
        strokeLinecap="round"
      />
      <Circle cx="14" cy="56" r="6" fill={themeColors.secondary} />
      <Circle cx="32" cy="38" r="6" fill={themeColors.yellowStarReview} />
      <Path d="M46 22 36 9A12 12 0 1 1 56 9Z" fill={themeColors.main} transform="translate(0 2)" />
      <Circle cx="46" cy="5" r="4" fill={themeColors.white} transform="translate(0 2)" />
    </>
  ),
};

const size = { width: 260, height: 160 };
/**
 * Centred on the 260 by 160 canvas with 6 units free above and below; adjust it together with
 * size.
 */
const ground = <Circle cx="130" cy="80" r="74" fill={themeColors.lightGreen} />;

/**
 * The dotted line runs from the house's edge at x 84 to the disc's edge at 204 - 28 = 176. The
 * phone comes later and hides the middle, so the line seems to pass behind it.
 */
export const introduction: Drawing = {
  ...size,
  shapes: (
    <>
      {ground}
      <Path d="M84 92H176" stroke={themeColors.line} strokeWidth="5" strokeDasharray="2 9" strokeLinecap="round" />
      <Rect x="102" y="20" width="56" height="120" rx="10" fill={themeColors.white} stroke={themeColors.text} strokeWidth="4" />
      <Rect x="110" y="34" width="40" height="26" rx="4" fill={themeColors.main} />
      <Path d="M112 72H148M112 84H148M112 96H136" stroke={themeColors.line} strokeWidth="5" strokeLinecap="round" />
      <Rect x="110" y="110" width="40" height="14" rx="4" fill={themeColors.secondary} />
      <Path d="M32 84 58 62 84 84V122H32Z" fill={themeColors.orange} />
      <Rect x="51" y="98" width="14" height="24" fill={themeColors.white} />
      <Circle cx="204" cy="94" r="28" fill={themeColors.main} />
      <Person x={187} y={78} scale={0.71} color={themeColors.white} />
    </>
  ),
};

/**
 * Two passes over the same x values keep the dotted lines below everything else: the circles hide
 * their upper ends and the envelope hides their common start at 130, 104. The colour list is
 * indexed by position, so a fourth person would need a fourth colour. Both x lists have to match.
 */
export const inviteCustomers: Drawing = {
  ...size,
  shapes: (
    <>
      {ground}
      {[54, 130, 206].map((x) => (
        <Path key={x} d={`M130 104 ${x} 46`} stroke={themeColors.line} strokeWidth="4" strokeDasharray="2 8" strokeLinecap="round" />
      ))}
      {[54, 130, 206].map((x, i) => (
        <G key={x}>
          <Circle cx={x} cy="40" r="26" fill={themeColors.white} stroke={themeColors.main} strokeWidth="3" />
          <Person x={x - 16} y={26} scale={0.66} color={[themeColors.orange, themeColors.main, themeColors.secondary][i]} />
        </G>
      ))}
      <Rect x="92" y="88" width="76" height="52" rx="6" fill={themeColors.white} stroke={themeColors.main} strokeWidth="4" />
      <Path d="M94 92 130 120 166 92" fill="none" stroke={themeColors.main} strokeWidth="4" strokeLinejoin="round" />
    </>
  ),
};

/**
 * Builds three rows of four days, flattened into one list with x and y as the key. Cells are 18
 * wide and 26 apart, so they span 82 to 178 and leave 12 units to the calendar's edges. The accent
 * falls where row + column is divisible by 3: columns 0 and 3 in row 0, column 2 in row 1 and
 * column 1 in row 2.
 */
export const automateSchedule: Drawing = {
  ...size,
  shapes: (
    <>
      {ground}
      <Rect x="70" y="26" width="120" height="110" rx="10" fill={themeColors.white} stroke={themeColors.main} strokeWidth="4" />
      <Path d="M70 54V36A10 10 0 0 1 80 26H180A10 10 0 0 1 190 36V54Z" fill={themeColors.main} />
      <Path d="M98 16V34M162 16V34" stroke={themeColors.text} strokeWidth="6" strokeLinecap="round" />
      {[66, 90, 114].flatMap((y, row) =>
        [82, 108, 134, 160].map((x, column) => (
          <Rect
            key={`${x} ${y}`}
            x={x}
            y={y}
            width="18"
            height="14"
            rx="3"
            fill={(row + column) % 3 === 0 ? themeColors.secondary : themeColors.lightGreen}
          />
        )),
      )}
      <Circle cx="194" cy="126" r="22" fill={themeColors.yellowStarReview} />
      <Tick x={194} y={126} />
    </>
  ),
};
