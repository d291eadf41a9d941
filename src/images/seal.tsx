/*
 * Draws a round seal with a tick, placed by its centre, unlike `Person`, which is placed by its
 * top left corner.
 */
import { Circle, Path } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';

type Place = { x: number; y: number };

/** White tick, 14 wide, centred on the given point. */
export const Tick = ({ x, y }: Place) => (
  <Path
    d={`M${x - 7} ${y} ${x - 2} ${y + 5} ${x + 7} ${y - 6}`}
    fill="none"
    stroke={themeColors.white}
    strokeWidth="4"
    strokeLinecap="round"
    strokeLinejoin="round"
  />
);

/**
 * The tick reaches 6 up but 5 down, so it is lowered by 1.
 */
export const Seal = ({ x, y }: Place) => (
  <>
    <Circle cx={x} cy={y} r="16" fill={themeColors.checkmarkGreen} />
    <Tick x={x} y={y + 1} />
  </>
);
