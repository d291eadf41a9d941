import { useEffectEvent, useLayoutEffect, useState } from 'react';

/** What the link in the recovery e-mail tells. */
export type RecoveryLink = { token?: string; status?: string };

export type Step = 'REQUEST' | 'CHECK_EMAIL' | 'ENTER_CODE' | 'INVALID_LINK' | 'SET_PASSWORD' | 'SAVED';

const progress: Partial<Record<Step, { totalSteps: number; currentStep: number }>> = {
  REQUEST: { totalSteps: 3, currentStep: 1 },
  CHECK_EMAIL: { totalSteps: 2, currentStep: 2 },
  ENTER_CODE: { totalSteps: 3, currentStep: 2 },
  SET_PASSWORD: { totalSteps: 3, currentStep: 3 },
};

/** Where the cleaner is on the way to a new password. The link of the e-mail leads on from everywhere. */
export function useRecoverySteps(link: RecoveryLink | undefined) {
  const [step, setStep] = useState<Step>('REQUEST');
  /** Allows to set a new password: the link's, or the code of the SMS. */
  const [token, setToken] = useState('');

  const accept = (accepted: string) => {
    setToken(accepted);
    setStep('SET_PASSWORD');
  };
  const followLink = useEffectEvent(() => {
    if (link?.status === 'expired') setStep('INVALID_LINK');
    else if (link?.token) accept(link.token);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each link that is opened counts, the same one again too
  useLayoutEffect(() => followLink(), [link]);

  return { step, setStep, progress: progress[step], token, accept };
}
