/*
 * Draws a signed sheet of paper with a seal on a round background.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';
import { Seal } from '../seal';

/**
 * The group turns the sheet and its writing 6 degrees anticlockwise around the canvas centre, 55,
 * 55. The seal stays outside the group so that it isn't tilted.
 */
export const agreement: Drawing = {
  width: 110,
  height: 110,
  shapes: (
    <>
      <Circle cx="55" cy="55" r="52" fill={themeColors.lightGreen} />
      <G transform="rotate(-6 55 55)">
        <Rect x="28" y="18" width="54" height="72" rx="6" fill={themeColors.white} />
        <Path d="M38 32H72M38 43H72M38 54H62" stroke={themeColors.lightGreySecondary} strokeWidth="4" strokeLinecap="round" />
        <Path
          d="M38 76C42 66 46 66 45 74 48 68 52 68 52 74L60 72"
          fill="none"
          stroke={themeColors.main}
          strokeWidth="3"
          strokeLinecap="round"
        />
      </G>
      <Seal x={82} y={84} />
    </>
  ),
};
