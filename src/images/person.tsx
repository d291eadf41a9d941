import { Circle, G, Path } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';

/** Head and shoulders, 48 wide and 52 high. */
export const Person = ({ x, y, scale = 1, color = themeColors.main }: { x: number; y: number; scale?: number; color?: string }) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Path d="M0 52V47C0 36 9 29 24 29S48 36 48 47V52Z" fill={color} />
    <Circle cx="24" cy="14" r="12" fill="#F6C9A8" />
    <Path d="M11 15C8 3 16-1 25 0 35 0 40 5 37 15 34 8 27 9 22 7 17 7 14 10 11 15Z" fill={themeColors.text} />
  </G>
);
