import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/** Party popper for coloured backgrounds. */
export const congrats: Drawing = {
  width: 95,
  height: 95,
  shapes: (
    <>
      <Path d="M12 85 30 39 57 66Z" fill={themeColors.yellowStarReview} />
      <Path d="M26 49 24 55 41 73 47 70ZM19 67 17 72 24 80 30 77Z" fill={themeColors.warning} />
      <G transform="rotate(45 43.5 52.5)">
        <Ellipse cx="43.5" cy="52.5" rx="19" ry="6.5" fill={themeColors.white} />
        <Ellipse cx="43.5" cy="52.5" rx="14" ry="3.5" fill={themeColors.main} />
      </G>
      <G fill="none" stroke={themeColors.white} strokeWidth="3.5" strokeLinecap="round">
        <Path d="M41 42C36 34 47 30 42 21 40 17 41 13 44 10" />
        <Path d="M54 55C62 60 66 49 75 54 79 56 83 55 86 52" />
        <Path d="M49 47C58 43 55 33 64 30 71 28 70 20 76 16" stroke={themeColors.yellowStarReview} />
      </G>
      <G fill={themeColors.white}>
        <Circle cx="28" cy="24" r="3" />
        <Circle cx="73" cy="69" r="3" />
        <Circle cx="82" cy="34" r="3.5" />
      </G>
      <G fill={themeColors.orangeLightButton}>
        <Rect x="54" y="12" width="7" height="7" rx="1.5" transform="rotate(24 57.5 15.5)" />
        <Rect x="69" y="38" width="7" height="7" rx="1.5" transform="rotate(-18 72.5 41.5)" />
        <Circle cx="86" cy="72" r="2.5" />
        <Circle cx="24" cy="9" r="2.5" />
      </G>
    </>
  ),
};
