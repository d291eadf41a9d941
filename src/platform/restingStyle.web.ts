import type { ViewStyle } from 'react-native';

// Once shown, a part keeps its height; before that it counts as high as a screen.
export const restingStyle = { contentVisibility: 'auto', containIntrinsicSize: 'auto 800px' } as ViewStyle;
