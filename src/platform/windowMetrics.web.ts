import { Dimensions } from 'react-native';
import type { Metrics } from 'react-native-safe-area-context';

/** A browser window has no insets, so the first render doesn't have to wait for them. */
export const windowMetrics: Metrics = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
};
