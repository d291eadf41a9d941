/*
 * Draws three people in discs, joined by the lines of a triangle.
 */
import { Circle, Path } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';
import { Person } from '../person';

/**
 * These points repeat the triangle's lower corners, so change both together.
 */
const others = [
  { x: 11, y: 53, color: themeColors.orange },
  { x: 49, y: 53, color: themeColors.secondary },
];

/**
 * The lines come first so that the discs hide their ends. The offset 6.7 is half a small person's
 * width: 48 × 0.28 / 2.
 */
export const network: Drawing = {
  width: 60,
  height: 66,
  shapes: (
    <>
      <Path d="M30 20 11 53H49Z" fill="none" stroke={themeColors.text} strokeWidth="2.5" />
      <Circle cx="30" cy="20" r="17" fill={themeColors.lightGreen} />
      <Person x={19.4} y={10} scale={0.44} />
      {others.map(({ x, y }) => (
        <Circle key={x} cx={x} cy={y} r="11" fill={themeColors.lightGreen} />
      ))}
      {others.map(({ x, y, color }) => (
        <Person key={x} x={x - 6.7} y={y - 6} scale={0.28} color={color} />
      ))}
    </>
  ),
};
