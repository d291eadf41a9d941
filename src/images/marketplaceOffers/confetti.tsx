/*
 * Draws a party popper with a striped cone, streamers and loose pieces. The streamers share width
 * and caps through their group and set their own colours. The squares turn around their own
 * middle: 52 + 4 and 10 + 4 give the 56 14 in the first rotation, so moving a square means
 * changing its rotation centre too.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';

const { main, secondary, orange, yellowStarReview } = themeColors;

/** Party popper for white backgrounds. */
export const confetti: Drawing = {
  width: 90,
  height: 90,
  shapes: (
    <>
      <Path d="M10 82 28 38 54 64Z" fill={yellowStarReview} />
      <Path d="M24 48 22 54 39 71 45 68Z" fill={orange} />
      <G fill="none" strokeWidth="4" strokeLinecap="round">
        <Path d="M38 42C34 32 44 28 40 16" stroke={main} />
        <Path d="M50 54C60 58 64 48 76 52" stroke={secondary} />
        <Path d="M46 46C56 42 54 30 66 26" stroke={orange} />
      </G>
      <Rect x="52" y="10" width="8" height="8" rx="1.5" transform="rotate(20 56 14)" fill={secondary} />
      <Rect x="70" y="34" width="8" height="8" rx="1.5" transform="rotate(-15 74 38)" fill={main} />
      <Circle cx="24" cy="20" r="4" fill={orange} />
      <Circle cx="74" cy="70" r="4" fill={yellowStarReview} />
      <Circle cx="76" cy="14" r="4" fill={main} />
    </>
  ),
};
