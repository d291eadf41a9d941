/*
 * Draws a person on a green disc, with a ticked shield at the lower right. The shield has to come
 * after the person, since its white outline separates the two only where it is painted on top.
 */
import { Circle, Path } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';
import { Person } from './person';

export const backgroundCheck: Drawing = {
  width: 240,
  height: 150,
  shapes: (
    <>
      <Circle cx="112" cy="75" r="60" fill={themeColors.lightGreen} />
      <Person x={69} y={32} scale={1.8} />
      <Path
        d="M168 70 194 79V98C194 114 184 124 168 130 152 124 142 114 142 98V79Z"
        fill={themeColors.main}
        stroke={themeColors.white}
        strokeWidth="4"
      />
      <Path
        d="M157 100 165 108 180 92"
        fill="none"
        stroke={themeColors.white}
        strokeWidth="5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
};
