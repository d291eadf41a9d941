/*
 * Draws two raised hands with confetti above them. The hands mirror each other around the middle:
 * each x of one is 80 minus an x of the other, such as 14 and 66. The cuffs are painted after the
 * hands, so that they cover the wrists and their outline.
 */
import { Circle, G, Path } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

export const celebration: Drawing = {
  width: 80,
  height: 80,
  shapes: (
    <>
      <G fill="#F6C9A8" stroke={themeColors.text} strokeWidth="2" strokeLinejoin="round">
        <Path d="M14 74V44L8 32Q6 26 11 26L17 34V18Q20 13 23 18V14Q27 10 30 15V19Q34 16 36 21V46L32 74Z" />
        <Path d="M66 74V44L72 32Q74 26 69 26L63 34V18Q60 13 57 18V14Q53 10 50 15V19Q46 16 44 21V46L48 74Z" />
      </G>
      <Path d="M12 66H34V78H12ZM46 66H68V78H46Z" fill={themeColors.main} />
      <G fill={themeColors.yellowStarReview}>
        <Circle cx="40" cy="8" r="3" />
        <Circle cx="8" cy="12" r="2.500" />
      </G>
      <G fill={themeColors.orange}>
        <Circle cx="72" cy="14" r="3" />
        <Circle cx="28" cy="5" r="2" />
      </G>
      <G fill={themeColors.secondary}>
        <Circle cx="54" cy="5" r="2.500" />
        <Circle cx="16" cy="4" r="2" />
      </G>
    </>
  ),
};
