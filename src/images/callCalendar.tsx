/*
 * Draws a calendar on a green disc, with a phone receiver in a circle over its lower right corner.
 * The columns are 17 apart and 12 wide, so they reach from 86 to 149, within the sheet's 76 to
 * 164. Each key joins both coordinates, because neither is unique in the flattened list.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

export const callCalendar: Drawing = {
  width: 240,
  height: 130,
  shapes: (
    <>
      <Circle cx="120" cy="66" r="60" fill={themeColors.lightGreen} />
      <Rect x="76" y="24" width="88" height="80" rx="9" fill={themeColors.white} stroke={themeColors.main} strokeWidth="3" />
      <Path d="M76 46V33A9 9 0 0 1 85 24H155A9 9 0 0 1 164 33V46Z" fill={themeColors.main} />
      <Path d="M98 16V32M142 16V32" stroke={themeColors.text} strokeWidth="5" strokeLinecap="round" />
      <G fill={themeColors.lightGreen}>
        {[56, 72, 88].flatMap((y) => [86, 103, 120, 137].map((x) => <Rect key={`${x} ${y}`} x={x} y={y} width="12" height="9" rx="2" />))}
      </G>
      <Circle cx="164" cy="96" r="23" fill={themeColors.warning} stroke={themeColors.white} strokeWidth="4" />
      <Path
        d="M155 87C154 97 163 106 174 105L175 99 169 96 166 99C163 98 161 96 160 93L163 90 160 84Z"
        fill={themeColors.white}
        strokeLinejoin="round"
      />
    </>
  ),
};
