/*
 * Draws a dashed frame around a faint head and shoulders.
 */
import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * The frame is inset by 2 because half of its 2.5 stroke falls outside the rectangle; at 0 the
 * canvas edge would cut it.
 */
export const emptyPortrait: Drawing = {
  width: 120,
  height: 120,
  shapes: (
    <>
      <Rect
        x="2"
        y="2"
        width="116"
        height="116"
        rx="10"
        fill={themeColors.lightGreen}
        stroke={themeColors.main}
        strokeWidth="2.5"
        strokeDasharray="8 6"
      />
      <Path d="M60 26A19 19 0 1 1 60 64 19 19 0 1 1 60 26ZM24 106C24 84 40 73 60 73S96 84 96 106Z" fill={themeColors.main} opacity="0.55" />
    </>
  ),
};
