import * as LocalAuthentication from 'expo-local-authentication';

export type BiometricMethod = 'face' | 'fingerprint';

export type BiometricResult = { success: true } | { success: false; error: string };

/** The phone's check of a fingerprint or a face. */
export const biometrics = {
  isEnrolled: async (): Promise<boolean> => (await LocalAuthentication.hasHardwareAsync()) && (await LocalAuthentication.isEnrolledAsync()),
  async methods(): Promise<BiometricMethod[]> {
    const types = await LocalAuthentication.supportedAuthenticationTypesAsync();
    return types.flatMap((type) => methodOf[type] ?? []);
  },
  /** Shows the phone's own prompt; the phone's passcode doesn't count. */
  authenticate: (texts: { promptMessage: string; cancelLabel: string }): Promise<BiometricResult> =>
    LocalAuthentication.authenticateAsync({ ...texts, disableDeviceFallback: true }),
};

const methodOf: Partial<Record<LocalAuthentication.AuthenticationType, BiometricMethod>> = {
  [LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [LocalAuthentication.AuthenticationType.FINGERPRINT]: 'fingerprint',
};
