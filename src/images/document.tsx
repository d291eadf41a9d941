/*
 * Draws the front and back of an identity document from one shared size, blank card and line
 * style.
 */
import { Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';
import { Person } from './person';

const size = { width: 88, height: 58 };
/**
 * Repeats the numbers in size, so change both together.
 */
const card = <Rect width="88" height="58" rx="6" fill={themeColors.white} />;
/**
 * The const assertion keeps 'round' a literal type; strokeLinecap does not accept a plain string.
 */
const lines = { stroke: themeColors.lightGreySecondary, strokeWidth: 4, strokeLinecap: 'round' } as const;

export const documentFront: Drawing = {
  ...size,
  shapes: (
    <>
      {card}
      <Rect x="8" y="12" width="28" height="34" rx="3" fill={themeColors.lightGreen} />
      <Person x={10.5} y={21} scale={0.48} />
      <Path d="M44 19H78M44 30H78M44 41H64" {...lines} />
    </>
  ),
};

/**
 * Starting at y 9, the stripe clears the card's corner curve of radius 6.
 */
export const documentBack: Drawing = {
  ...size,
  shapes: (
    <>
      {card}
      <Rect y="9" width="88" height="11" fill={themeColors.text} />
      <Path d="M10 32H78M10 44H44" {...lines} />
    </>
  ),
};
