import { useEffect, useState } from 'react';

/** Maximum time between the two taps of a double tap, in milliseconds. */
export const DOUBLE_TAP = 300;

/** Returns whether the current step accepts taps. A new step ignores them for a moment, in case of a double tap on the previous one. */
export function useTakesTaps<Step>(step: Step, isEntered = false) {
  const [openStep, setOpenStep] = useState(isEntered ? undefined : step);
  useEffect(() => {
    const timer = setTimeout(() => setOpenStep(step), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [step]);
  return step === openStep;
}
