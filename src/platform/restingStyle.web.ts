import type { ViewStyle } from 'react-native';

// A part counts as 800 pixels high until it has been shown. Then it keeps its own height.
export const restingStyle = { contentVisibility: 'auto', containIntrinsicSize: 'auto 800px' } as ViewStyle;
