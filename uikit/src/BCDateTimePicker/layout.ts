import { Dimensions } from 'react-native';

export const HEADER_HEIGHT = 36;
/** Height of the calendar and of the list of months. */
export const CONTENT_HEIGHT = 340;

export const screenWidth = Dimensions.get('window').width;
