import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTakesTaps } from './doubleTap';

type StepGuardProps = {
  step?: number | string;
  /** Whether the first step replaces another screen, which has a button in the same place. */
  isEntered?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Wraps steps that replace one another. A double tap in one step then doesn't press a button of the next one. */
export const StepGuard = ({ step = 1, isEntered, style, children }: StepGuardProps) => (
  // `collapsable={false}` keeps this view on Android. Otherwise the fields would get another parent when taps are enabled, and lose the
  // keyboard.
  <View collapsable={false} pointerEvents={useTakesTaps(step, isEntered) ? 'auto' : 'none'} style={style}>
    {children}
  </View>
);
