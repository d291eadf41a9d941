import type { ViewStyle } from 'react-native';

/** Style for parts of a long screen. Browsers don't render them while they are outside the window. Android needs no style for that. */
export const restingStyle: ViewStyle = {};
