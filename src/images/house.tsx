import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/** Empty house, for move-out cleanings. */
export const house: Drawing = {
  width: 64,
  height: 50,
  shapes: (
    <>
      <Path d="M10 24 32 6 54 24V46H10Z" fill={themeColors.white} />
      <Path
        d="M4 27 32 4 60 27"
        fill="none"
        stroke={themeColors.ardenic.pink}
        strokeWidth="5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x="27" y="28" width="11" height="18" fill={themeColors.ardenic.purple} />
      <Rect x="16" y="28" width="7" height="7" fill={themeColors.ardenic.lightPink} />
      <Rect x="42" y="28" width="7" height="7" fill={themeColors.ardenic.lightPink} />
    </>
  ),
};
