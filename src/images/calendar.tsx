/*
 * Draws a calendar sheet with one day crossed out. Three rows and four columns give 12 days. The
 * cross is centred on 55, 54, the middle of the day that starts at 50, 50 and measures 10 by 8, so
 * it has to move with the grid.
 */
import { G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

export const calendar: Drawing = {
  width: 96,
  height: 80,
  shapes: (
    <>
      <Rect x="12" y="10" width="72" height="66" rx="8" fill={themeColors.white} stroke={themeColors.main} strokeWidth="3" />
      <Path d="M12 28V18A8 8 0 0 1 20 10H76A8 8 0 0 1 84 18V28Z" fill={themeColors.main} />
      <Path d="M30 4V16M66 4V16" stroke={themeColors.text} strokeWidth="4" strokeLinecap="round" />
      <G fill={themeColors.lightGreen}>
        {[36, 50, 64].flatMap((y) => [22, 36, 50, 64].map((x) => <Rect key={`${x} ${y}`} x={x} y={y} width="10" height="8" rx="2" />))}
      </G>
      <Path d="M49 48 61 60M61 48 49 60" stroke={themeColors.warning} strokeWidth="4" strokeLinecap="round" />
    </>
  ),
};
