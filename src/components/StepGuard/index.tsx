import { DOUBLE_TAP } from '@brcv/brindlecove-shared-react/doubleTap';
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type StepGuardProps = {
  step?: number;
  /** The first step takes the place of another screen, which has a button there too. */
  isEntered?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Around steps that take one another's place: a double tap on one doesn't also press what the next one shows there. */
export function StepGuard({ step = 1, isEntered = false, style, children }: StepGuardProps) {
  const [openStep, setOpenStep] = useState(isEntered ? undefined : step);
  useEffect(() => {
    const timer = setTimeout(() => setOpenStep(step), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [step]);
  return (
    <View pointerEvents={step === openStep ? 'auto' : 'none'} style={style}>
      {children}
    </View>
  );
}
