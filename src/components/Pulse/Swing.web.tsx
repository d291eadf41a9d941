import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { SwingProps } from './Swing';

/** The swing on Android, as times and sizes. The full size is 1. */
const swing = { '0%': 0, '14.4%': 1.4, '28.9%': 0.84, '43.3%': 1.06, '57.8%': 0.97, '72.2%': 1.01, '86.7%': 1, '100%': 0 };

/** Uses a CSS animation, because `Animated` would run code and update the page for each frame. */
export const Swing = ({ scale, children }: SwingProps) => <View style={useIsFocused() && animation(scale)}>{children}</View>;

function animation(scale: number) {
  const steps = Object.entries(swing).map(([time, size]) => [time, { transform: `scale(${1 + size * (scale - 1)})` }]);
  const style = {
    animationKeyframes: Object.fromEntries(steps),
    animationTimingFunction: 'ease-in-out',
    animationDuration: '1.5s',
    animationDelay: '1.7s',
    animationIterationCount: 'infinite',
  };
  // Keyframes only work in a style sheet.
  return StyleSheet.create({ style: style as ViewStyle }).style;
}
