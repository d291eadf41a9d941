import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

const size = { width: 150, height: 144 };

const bed = (
  <G>
    <Rect x="24" y="58" width="102" height="44" rx="6" fill={themeColors.secondary} />
    <Rect x="24" y="78" width="102" height="42" rx="4" fill={themeColors.white} />
    <Path d="M24 96H126V120H24Z" fill={themeColors.main} />
    <Path d="M30 120V130M120 120V130" stroke={themeColors.text} strokeWidth="6" />
  </G>
);

/** A bedroom as the guests should find it: bright, straight, nothing else in the picture. */
export const correctWorkPhoto: Drawing = {
  ...size,
  shapes: (
    <>
      <Rect {...size} fill="#EAF6F8" />
      <Path d="M0 116H150V144H0Z" fill="#E3CFB8" />
      <Rect x="53" y="14" width="44" height="34" rx="3" fill={themeColors.white} />
      <Rect x="57" y="18" width="36" height="26" fill="#BFE3F5" />
      {bed}
      <Rect x="32" y="70" width="38" height="18" rx="6" fill={themeColors.lightGreen} />
      <Rect x="80" y="70" width="38" height="18" rx="6" fill={themeColors.lightGreen} />
    </>
  ),
};

/** The same room dark and askew, with a finger on the lens. */
export const wrongWorkPhoto: Drawing = {
  ...size,
  shapes: (
    <>
      <Rect {...size} fill="#6B7B8B" />
      <G transform="rotate(-14 75 72)" opacity="0.55">
        <Path d="M-30 116H180V190H-30Z" fill="#8A7663" />
        {bed}
        <Path d="M40 92 66 74 88 96 112 84 104 112 50 114Z" fill={themeColors.lightGreySecondary} />
        <Circle cx="30" cy="136" r="9" fill={themeColors.orange} />
      </G>
      <Path d="M150 0V64C128 66 102 40 104 0Z" fill="#D9A98C" />
    </>
  ),
};
