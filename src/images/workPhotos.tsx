/*
 * Draws a bedroom twice: once as it is, and once with a tilted flyer over it. Both pictures use
 * the same `room` element, so a change to the room shows in both.
 */
import { G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';
import { Person } from './person';

/**
 * Also spread into the wall's `Rect`; the floor's path repeats 150 and 144 by hand.
 */
const size = { width: 150, height: 144 };

/**
 * Painted from back to front. The mattress runs from y 78 to 120, and the blanket covers it from
 * 96 down. The bed's legs end at 130, on the floor that starts at 116.
 */
const room = (
  <>
    <Rect {...size} fill="#EAF6F8" />
    <Path d="M0 116H150V144H0Z" fill="#E3CFB8" />
    <Rect x="53" y="14" width="44" height="34" rx="3" fill={themeColors.white} />
    <Rect x="57" y="18" width="36" height="26" fill="#BFE3F5" />
    <Rect x="24" y="58" width="102" height="44" rx="6" fill={themeColors.secondary} />
    <Rect x="24" y="78" width="102" height="42" rx="4" fill={themeColors.white} />
    <Path d="M24 96H126V120H24Z" fill={themeColors.main} />
    <Path d="M30 120V130M120 120V130" stroke={themeColors.text} strokeWidth="6" />
    <Rect x="32" y="70" width="38" height="18" rx="6" fill={themeColors.lightGreen} />
    <Rect x="80" y="70" width="38" height="18" rx="6" fill={themeColors.lightGreen} />
  </>
);

export const correctWorkPhoto: Drawing = { ...size, shapes: room };

/** The same room, covered by a flyer with a name, a phone number and an address. */
export const wrongWorkPhoto: Drawing = {
  ...size,
  shapes: (
    <>
      {room}
      <G transform="rotate(-6 75 78)">
        <Rect x="14" y="46" width="122" height="66" rx="6" fill={themeColors.orange} />
        <Person x={22} y={56} scale={0.85} />
        <Path d="M76 62H124M76 94H112" stroke={themeColors.white} strokeWidth="5" strokeLinecap="round" />
        <Path d="M76 78H86M93 78H103M110 78H124" stroke={themeColors.text} strokeWidth="8" strokeLinecap="round" />
      </G>
    </>
  ),
};
