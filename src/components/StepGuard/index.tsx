import { useTakesTaps } from '@brcv/brindlecove-shared-react/doubleTap';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type StepGuardProps = {
  step?: number;
  /** The first step takes the place of another screen, which has a button there too. */
  isEntered?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Around steps that take one another's place: a double tap on one doesn't also press what the next one shows there. */
export const StepGuard = ({ step = 1, isEntered, style, children }: StepGuardProps) => (
  <View pointerEvents={useTakesTaps(step, isEntered) ? 'auto' : 'none'} style={style}>
    {children}
  </View>
);
