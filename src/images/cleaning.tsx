import { G, Path } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/** A broom that is recognisable even at the size of a letter. */
export const cleaning: Drawing = {
  width: 24,
  height: 24,
  shapes: (
    <>
      <Path d="M21.5 2.5 13.5 10.5" stroke={themeColors.text} strokeWidth="2.6" strokeLinecap="round" />
      <Path d="M9.6 8.6 15.4 14.4 13.6 17.2 6.8 10.4Z" fill={themeColors.main} />
      <Path d="M5.8 11.2 12.8 18.2 10.4 22.6 1.4 22.6 1.4 13.6Z" fill={themeColors.text} />
      <G stroke={themeColors.white} strokeWidth="1.2" strokeLinecap="round">
        <Path d="M4.6 19.4 6.8 17.2M8.2 20.6 9.4 19.4" />
      </G>
    </>
  ),
};
