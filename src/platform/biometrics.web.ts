/*
 * Reports that nothing is enrolled and no method exists. `authenticate` resolves with a failure
 * instead of rejecting.
 */
import type { BiometricMethod, BiometricResult } from './biometrics';

export const biometrics = {
  isEnrolled: async (): Promise<boolean> => false,
  methods: async (): Promise<BiometricMethod[]> => [],
  authenticate: async (_texts: { promptMessage: string; cancelLabel: string }): Promise<BiometricResult> => ({
    success: false,
    error: 'not_available',
  }),
};
