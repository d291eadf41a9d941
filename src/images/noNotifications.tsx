/*
 * Draws a sleeping bell on a round background.
 */
import { Circle, Path } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * The clapper's arc has sweep flag 0, so it bulges downwards, and the fill closes it with a
 * straight top. Its radius of 8.5 just exceeds half the 16 units it spans.
 */
export const noNotifications: Drawing = {
  width: 87,
  height: 99,
  shapes: (
    <>
      <Circle cx="43" cy="56" r="41" fill={themeColors.lightGreen} />
      <Path
        d="M43 26A19 19 0 0 1 62 45V60L69 71A2.500 2.500 0 0 1 67 75H19A2.500 2.500 0 0 1 17 71L24 60V45A19 19 0 0 1 43 26Z"
        fill={themeColors.white}
        stroke={themeColors.main}
        strokeWidth="4"
        strokeLinejoin="round"
      />
      <Path d="M35 80A8.500 8.500 0 0 0 51 80" fill={themeColors.main} />
      <Path
        d="M60 22H71L60 36H71M74 4H83L74 15H83"
        fill="none"
        stroke={themeColors.text}
        strokeWidth="3.500"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
};
