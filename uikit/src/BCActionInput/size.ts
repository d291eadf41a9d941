import { Dimensions } from 'react-native';

const { width } = Dimensions.get('window');

/** The widths that a row's parts follow, as the window is when the app starts. */
export const imageSize = Math.round(width / 6) - 2;
export const captionWidth = Math.round(width / 4);
