/*
 * Draws three pictures for tips: a fast clock, a group of customers and two banknotes to compare.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';
import { Person } from '../person';

/**
 * The white disc of radius 28 on the coloured one of 36 leaves a rim 8 wide.
 */
export const bidFaster: Drawing = {
  width: 90,
  height: 90,
  shapes: (
    <>
      <Circle cx="50" cy="46" r="36" fill={themeColors.main} />
      <Circle cx="50" cy="46" r="28" fill={themeColors.white} />
      <Path d="M50 28V46L63 54" fill="none" stroke={themeColors.text} strokeWidth="5" strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M4 34H18M0 46H14M4 58H18" stroke={themeColors.secondary} strokeWidth="4" strokeLinecap="round" />
    </>
  ),
};

/**
 * The onboarding module exports a different drawing under this same name, so check the import
 * path.
 */
export const inviteCustomers: Drawing = {
  width: 150,
  height: 90,
  shapes: (
    <>
      <Circle cx="75" cy="45" r="44" fill={themeColors.lightGreen} />
      <Person x={16} y={36} scale={0.85} color={themeColors.secondary} />
      <Person x={92} y={36} scale={0.85} color={themeColors.orange} />
      <Person x={48} y={24} scale={1.1} />
    </>
  ),
};

/**
 * The sign takes the note's colour, so it looks cut out of the white disc.
 */
const Note = ({ x, y, color }: { x: number; y: number; color: string }) => (
  <G transform={`translate(${x} ${y})`}>
    <Rect width="74" height="42" rx="5" fill={color} />
    <Circle cx="37" cy="21" r="12" fill={themeColors.white} />
    <Path
      d="M41 16C39 13 33 14 33 18 33 22 41 20 41 24 41 28 34 29 32 25M37 11V31"
      fill="none"
      stroke={color}
      strokeWidth="2.5"
      strokeLinecap="round"
    />
  </G>
);

/**
 * The notes are 74 wide and span 4 to 78 and 102 to 176, leaving 4 units at both sides.
 */
export const comparePrices: Drawing = {
  width: 180,
  height: 60,
  shapes: (
    <>
      <Note x={4} y={9} color={themeColors.success} />
      <Note x={102} y={9} color={themeColors.text} />
    </>
  ),
};
