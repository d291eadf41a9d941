import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTakesTaps } from './doubleTap';

type StepGuardProps = {
  step?: number | string;
  /** The first step takes the place of another screen, which has a button there too. */
  isEntered?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Around steps that take one another's place: a double tap on one doesn't also press what the next one shows there. */
export const StepGuard = ({ step = 1, isEntered, style, children }: StepGuardProps) => (
  // Without a view of its own on Android, its fields would move to another one as soon as it takes taps, and lose the keyboard.
  <View collapsable={false} pointerEvents={useTakesTaps(step, isEntered) ? 'auto' : 'none'} style={style}>
    {children}
  </View>
);
