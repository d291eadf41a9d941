/*
 * Draws the name as vector paths in one given colour, so no font is needed. The first path uses a
 * larger grid and is scaled down to meet the stroked letters: its lowest point, 724, becomes 724 *
 * 0.114 - 20.6, about 61.9, next to their base at 62.
 */
import { Path } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';

/** The name "Zelmo", 240 wide and 70 high. */
export const Wordmark = ({ color }: { color: string }) => (
  <>
    <Path
      d="M300 330h424v70L428 640h300v84H296v-70l296-240H300zM786 196l22 62 62 22-62 22-22 62-22-62-62-22 62-22z"
      fill={color}
      transform="translate(-6 -20.6) scale(0.114)"
    />
    <Path
      d="M84 45.4H110.5A13.5 13.5 0 1 0 106.6 54.6M122 14V62M134.5 28.5V62M134.5 42A9.3 9.8 0 0 1 153.1 42V62M153.1 42A9.3 9.8 0 0 1 171.7 42V62M182 45.4A13.5 13.5 0 1 0 209 45.4 13.5 13.5 0 1 0 182 45.4"
      fill="none"
      stroke={color}
      strokeWidth="7.8"
    />
  </>
);

/**
 * The white version copies this size and replaces the shapes.
 */
export const zelmoLogo: Drawing = { width: 240, height: 70, shapes: <Wordmark color={themeColors.black} /> };

/** For coloured backgrounds. */
export const zelmoLogoWhite: Drawing = { ...zelmoLogo, shapes: <Wordmark color={themeColors.white} /> };
