import { useEffect, useState } from 'react';

/** In milliseconds: the second tap of a double one comes within so long. It isn't meant for what the first has opened. */
export const DOUBLE_TAP = 300;

/** Whether a tap is meant for the step that shows, and isn't the second of a double one on the step before. */
export function useTakesTaps<Step>(step: Step, isEntered = false) {
  const [openStep, setOpenStep] = useState(isEntered ? undefined : step);
  useEffect(() => {
    const timer = setTimeout(() => setOpenStep(step), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [step]);
  return step === openStep;
}
