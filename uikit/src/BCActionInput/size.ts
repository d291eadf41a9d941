import { Dimensions } from 'react-native';

const { width } = Dimensions.get('window');

/** Widths of a row's parts, based on the window size when the app starts. */
export const imageSize = Math.round(width / 6) - 2;
export const captionWidth = Math.round(width / 4);
