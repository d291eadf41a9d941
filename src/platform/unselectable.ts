import type { ViewStyle } from 'react-native';

/** Style for content that is pressed long. Only browsers select its text meanwhile. */
export const unselectable: ViewStyle = {};
