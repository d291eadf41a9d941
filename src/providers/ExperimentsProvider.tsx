/*
 * Hands the experiments SDK its key and tier; each `appEnv` other than 'production' counts as
 * 'development'.
 */
import type { ReactNode } from 'react';
import { Experiments } from '../platform/experiments';
import { appEnv, statsigApiKey } from '../utils/config';

export const ExperimentsProvider = ({ children }: { children: ReactNode }) => (
  <Experiments sdkKey={statsigApiKey} tier={appEnv === 'production' ? 'production' : 'development'}>
    {children}
  </Experiments>
);
