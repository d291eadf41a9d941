import { Dimensions } from 'react-native';

export const HEADER_HEIGHT = 36;
/** Of the calendar and of the months. */
export const CONTENT_HEIGHT = 340;

export const screenWidth = Dimensions.get('window').width;
