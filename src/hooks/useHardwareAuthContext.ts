import { createContext, useContext } from 'react';
import type { Onboarding } from '../utils/onboarding';

export type HardwareAuthState = {
  /** Whether the device can check a fingerprint or face, and has one enrolled. */
  enrolled: boolean;
  /** Whether the cleaner has enabled biometric log-in. */
  enabled: boolean;
  /** Same as `enabled`, under the name that the account settings use. */
  biometricAuthentication: boolean;
  /** Choice on the log-in screen. It applies to the account that logs in next, not to the stored one. */
  enabledAtLogIn?: boolean;
  email?: string | null;
  password?: string | null;
  name?: string | null;
  /** URL of the profile picture. Null or empty if there is none; the log-in screen also accepts "false". */
  picture?: string | null;
  /** Name of the biometric method in the current language. */
  authTypeName: string | null;
  onboarding?: Onboarding | null;
};

export type HardwareAuthContextValue = {
  hardwareAuthState: HardwareAuthState;
  /** Whether the device's storage has been read. Only then does a missing `email` mean that nobody has logged in on this device. */
  isRead: boolean;
  setHardwareAuthState: (state: HardwareAuthState) => void;
  /** Updates the given fields and keeps the others. */
  mergeHardwareAuthState: (fields: Partial<HardwareAuthState>) => void;
  /**
   * Call this after a log-in, before merging the new account's values. Forgets the stored account if it is another one, and returns whether
   * it was. For another account, biometric log-in is off unless the cleaner has switched it on at this log-in.
   */
  forgetOtherAccount: (email: string) => Promise<boolean>;
  /** Forgets the stored account except for its e-mail address. */
  forgetAccount: () => Promise<void>;
  /** Call this after the password was changed, because the stored one is invalid then. */
  forgetPassword: () => Promise<void>;
  refetchEnrolledStatus: () => Promise<void>;
  /** Deletes the stored account, its e-mail address included, but doesn't change `hardwareAuthState`. No screen uses it yet. */
  clearCustomerInfo: () => void;
};

export const initialHardwareAuthState: HardwareAuthState = {
  enrolled: false,
  enabled: false,
  biometricAuthentication: false,
  email: null,
  password: null,
  name: null,
  picture: null,
  authTypeName: null,
  onboarding: { hasInvitationToken: false, joinToMarketplace: false },
};

export const HardwareAuthContext = createContext<HardwareAuthContextValue>({
  hardwareAuthState: initialHardwareAuthState,
  isRead: true,
  setHardwareAuthState: () => {},
  mergeHardwareAuthState: () => {},
  forgetOtherAccount: async () => false,
  forgetAccount: async () => {},
  forgetPassword: async () => {},
  refetchEnrolledStatus: async () => {},
  clearCustomerInfo: () => {},
});

export const useHardwareAuthContext = () => useContext(HardwareAuthContext);
