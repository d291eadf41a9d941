/*
 * Draws a magnifying glass over a page of text.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';

/**
 * The lens comes after the handle and the page. Its ring reaches 23 units from the centre and
 * hides the handle's start, about 19.8 away, while the white fill covers the ends of the text
 * lines.
 */
export const magnifyGlass: Drawing = {
  width: 100,
  height: 100,
  shapes: (
    <>
      <Rect x="14" y="10" width="58" height="74" rx="8" fill={themeColors.lightGreen} />
      <G stroke={themeColors.white} strokeWidth="5" strokeLinecap="round">
        <Path d="M25 25H61M25 38H48M25 51H40M25 64H40" />
      </G>
      <Path d="M71 73 87 89" stroke={themeColors.text} strokeWidth="9" strokeLinecap="round" />
      <Circle cx="57" cy="59" r="20" fill={themeColors.white} stroke={themeColors.main} strokeWidth="6" />
      <Path d="M47 58A11 11 0 0 1 57 48" fill="none" stroke={themeColors.lightGreen} strokeWidth="4" strokeLinecap="round" />
    </>
  ),
};
