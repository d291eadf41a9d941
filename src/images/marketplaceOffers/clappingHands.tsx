/*
 * Draws two clapping hands with short lines around them.
 */
import { G, Path } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';

/**
 * The palm comes after the fingers and thumb to hide their lower ends, and the sleeve overlaps the
 * palm from y 32 to 34. The thumb overrides the inherited stroke width.
 */
const Hand = ({ skin, sleeve }: { skin: string; sleeve: string }) => (
  <>
    <G fill="none" stroke={skin} strokeWidth="10" strokeLinecap="round">
      <Path d="M-13 2V-24M-3 0V-32M7 0V-31M17 2V-24" />
      <Path d="M-16 18-27 2" strokeWidth="11" />
    </G>
    <Path d="M-18 0H22V18Q20 34 2 34T-18 18Z" fill={skin} />
    <Path d="M-15 32H19V48H-15Z" fill={sleeve} />
  </>
);

/**
 * Rotation applies before translation, so a hand turns around its own origin. The second hand lies
 * in front.
 */
export const clappingHands: Drawing = {
  width: 113,
  height: 113,
  shapes: (
    <>
      <G transform="translate(68 62) rotate(28)">
        <Hand skin="#E8AE86" sleeve={themeColors.secondary} />
      </G>
      <G transform="translate(48 66) rotate(12)">
        <Hand skin="#F6C9A8" sleeve={themeColors.main} />
      </G>
      <Path
        d="M22 26 14 16M40 16 37 4M98 22 106 13M104 42 112 38"
        fill="none"
        stroke={themeColors.yellowStarReview}
        strokeWidth="4"
        strokeLinecap="round"
      />
    </>
  ),
};
