/*
 * Wraps the system's biometric check and reduces its answers to the few values that the app
 * distinguishes.
 */
import * as LocalAuthentication from 'expo-local-authentication';

export type BiometricMethod = 'face' | 'fingerprint';

export type BiometricResult = { success: true } | { success: false; error: string };

export const biometrics = {
  // Without the hardware, the second question isn't asked.
  isEnrolled: async (): Promise<boolean> => (await LocalAuthentication.hasHardwareAsync()) && (await LocalAuthentication.isEnrolledAsync()),
  async methods(): Promise<BiometricMethod[]> {
    const types = await LocalAuthentication.supportedAuthenticationTypesAsync();
    // A type without an entry in `methodOf` becomes an empty list, which `flatMap` drops:
    // fingerprint and iris give `['fingerprint']`.
    return types.flatMap((type) => methodOf[type] ?? []);
  },
  /** Shows the system prompt. The device's passcode isn't accepted. */
  authenticate: (texts: { promptMessage: string; cancelLabel: string }): Promise<BiometricResult> =>
    LocalAuthentication.authenticateAsync({ ...texts, disableDeviceFallback: true }),
};

const methodOf: Partial<Record<LocalAuthentication.AuthenticationType, BiometricMethod>> = {
  [LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [LocalAuthentication.AuthenticationType.FINGERPRINT]: 'fingerprint',
};
