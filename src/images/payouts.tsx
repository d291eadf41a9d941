/*
 * Draws a bank building with three coins above its roof.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * The middle coin (index 1) sits at y 5, which with radius 5 just touches the top edge. Each x is
 * also the React key, so the values must differ.
 */
export const payouts: Drawing = {
  width: 96,
  height: 80,
  shapes: (
    <>
      <Path d="M10 34 48 14 86 34V40H10Z" fill={themeColors.main} />
      <Path d="M20 44V64M38 44V64M58 44V64M76 44V64" stroke={themeColors.text} strokeWidth="7" />
      <Rect x="10" y="66" width="76" height="9" rx="3" fill={themeColors.main} />
      <Circle cx="48" cy="29" r="5" fill={themeColors.white} />
      {[22, 48, 74].map((x, i) => (
        <Circle key={x} cx={x} cy={i === 1 ? 5 : 13} r="5" fill={themeColors.yellowStarReview} />
      ))}
    </>
  ),
};
