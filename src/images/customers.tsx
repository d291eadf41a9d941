/*
 * Draws a group of three people.
 */
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';
import { Person } from './person';

/**
 * The larger person comes last, so it lies on top where the figures overlap.
 */
export const customers: Drawing = {
  width: 96,
  height: 80,
  shapes: (
    <>
      <Person x={2} y={26} scale={0.8} color={themeColors.secondary} />
      <Person x={56} y={26} scale={0.8} color={themeColors.yellowStarReview} />
      <Person x={22} y={16} scale={1.1} />
    </>
  ),
};
