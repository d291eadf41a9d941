import type { ViewStyle } from 'react-native';

// On touch screens, a long press would also select the text, or open Safari's menu for a picture. Both can cancel the press.
export const unselectable = (
  matchMedia('(pointer: coarse)').matches ? { userSelect: 'none', WebkitTouchCallout: 'none' } : {}
) as ViewStyle;
