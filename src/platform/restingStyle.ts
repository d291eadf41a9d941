import type { ViewStyle } from 'react-native';

/** For a part of a long screen: outside the window it costs nothing. A phone needs no telling. */
export const restingStyle: ViewStyle = {};
