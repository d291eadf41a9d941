import { useEffectEvent, useLayoutEffect, useState } from 'react';

/** Parameters of the link in the recovery e-mail. */
export type RecoveryLink = { token?: string; status?: string };

export type Step = 'REQUEST' | 'CHECK_EMAIL' | 'ENTER_CODE' | 'INVALID_LINK' | 'SET_PASSWORD' | 'SAVED';

const progress: Partial<Record<Step, { totalSteps: number; currentStep: number }>> = {
  REQUEST: { totalSteps: 3, currentStep: 1 },
  CHECK_EMAIL: { totalSteps: 2, currentStep: 2 },
  ENTER_CODE: { totalSteps: 3, currentStep: 2 },
  SET_PASSWORD: { totalSteps: 3, currentStep: 3 },
};

/** Manages the steps of a password recovery. The link in the e-mail works from any step. */
export function useRecoverySteps(link: RecoveryLink | undefined) {
  const [step, setStep] = useState<Step>('REQUEST');
  /** Authorizes the new password: the token of the link, or the code from the SMS. */
  const [token, setToken] = useState('');

  const accept = (accepted: string) => {
    setToken(accepted);
    setStep('SET_PASSWORD');
  };
  const followLink = useEffectEvent(() => {
    if (link?.status === 'expired') setStep('INVALID_LINK');
    else if (link?.token) accept(link.token);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link is followed each time it's opened, even the same one again
  useLayoutEffect(() => followLink(), [link]);

  return { step, setStep, progress: progress[step], token, accept };
}
