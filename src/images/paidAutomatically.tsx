/*
 * Draws a bank card below three coins on a round backdrop, as static SVG shapes in a 260 by 160
 * coordinate space. Shapes paint in source order, so the backdrop comes first and the dollar sign
 * last, on top of its coin.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * The stripe's path repeats the card's edges, x 62 to 198 (62 + 136), so moving the card means
 * changing both.
 */
export const paidAutomatically: Drawing = {
  width: 260,
  height: 160,
  shapes: (
    <>
      <Circle cx="130" cy="80" r="74" fill={themeColors.lightGreen} />
      <Rect x="62" y="62" width="136" height="80" rx="10" fill={themeColors.main} />
      <Path d="M62 80H198V94H62Z" fill={themeColors.text} />
      <Path d="M76 112H112M76 124H98" stroke={themeColors.white} strokeWidth="5" strokeLinecap="round" />
      <Circle cx="176" cy="118" r="10" fill={themeColors.yellowStarReview} />
      <Circle cx="164" cy="118" r="10" fill={themeColors.orange} />
      <G fill={themeColors.yellowStarReview} stroke={themeColors.white} strokeWidth="3">
        <Circle cx="130" cy="34" r="20" />
        <Circle cx="84" cy="42" r="13" />
        <Circle cx="176" cy="42" r="13" />
      </G>
      <Path
        d="M136 28C133 24 124 25 124 30 124 36 137 32 137 39 137 44 127 45 123 40M130 22V46"
        fill="none"
        stroke={themeColors.white}
        strokeWidth="3"
        strokeLinecap="round"
      />
    </>
  ),
};
