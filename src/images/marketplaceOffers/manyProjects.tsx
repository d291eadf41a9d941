/*
 * Draws a person with an arrow to a list of four projects, three of them ticked.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';
import { Person } from '../person';
import { Tick } from '../seal';

/**
 * Rows are 44 apart and 36 high, which leaves gaps of 8. A card starts at y - 4, so its middle is
 * y + 14: for 18 it spans 14 to 50 around 32. For the last row the condition gives false, which
 * React renders as nothing.
 */
export const manyProjects: Drawing = {
  width: 288,
  height: 190,
  shapes: (
    <>
      <Circle cx="144" cy="95" r="90" fill={themeColors.lightGreen} />
      <Circle cx="62" cy="95" r="42" fill={themeColors.white} />
      <Person x={37} y={70} scale={1.05} />
      <Path d="M104 95H124M116 87 124 95 116 103" fill="none" stroke={themeColors.main} strokeWidth="4" strokeLinecap="round" />
      {[18, 62, 106, 150].map((y, index) => (
        <G key={y}>
          <Rect x="138" y={y - 4} width="132" height="36" rx="8" fill={themeColors.white} />
          <Circle cx="158" cy={y + 14} r="11" fill={index < 3 ? themeColors.checkmarkGreen : themeColors.lightGreySecondary} />
          {index < 3 && <Tick x={158} y={y + 15} />}
          <Path
            d={`M180 ${y + 9}H252M180 ${y + 20}H${index % 2 ? 222 : 236}`}
            stroke={themeColors.lightGreySecondary}
            strokeWidth="5"
            strokeLinecap="round"
          />
        </G>
      ))}
    </>
  ),
};
