import { createContext, useContext } from 'react';
import type { Onboarding } from '../utils/onboarding';

export type HardwareAuthState = {
  /** The phone can check a finger or a face, and knows one. */
  enrolled: boolean;
  /** The cleaner wants to log in that way. */
  enabled: boolean;
  /** The same choice, under the name that the account settings use. */
  biometricAuthentication: boolean;
  /** The choice beside a log-in. It counts for the account that logs in then, not for the one that the phone still knows. */
  enabledAtLogIn?: boolean;
  email?: string | null;
  password?: string | null;
  name?: string | null;
  /** The address of the profile picture; "false" stands for none. */
  picture?: string | null;
  /** What the phone checks, in the current language. */
  authTypeName: string | null;
  onboarding?: Onboarding | null;
};

export type HardwareAuthContextValue = {
  hardwareAuthState: HardwareAuthState;
  /** The phone's storage has been read: only now a missing e-mail means that nobody has logged in here. */
  isRead: boolean;
  setHardwareAuthState: (state: HardwareAuthState) => void;
  /** Replaces the fields that it names and keeps the others. */
  mergeHardwareAuthState: (fields: Partial<HardwareAuthState>) => void;
  /**
   * Before the values of an account that has just logged in are merged: forgets those of another one, whose finger or face
   * opens this one only when that was chosen now. Gives whether there was another.
   */
  forgetOtherAccount: (email: string) => Promise<boolean>;
  /** Forgets all of the stored account but its e-mail. */
  forgetAccount: () => Promise<void>;
  /** The stored password is worth nothing any more: a new one has been set. */
  forgetPassword: () => Promise<void>;
  refetchEnrolledStatus: () => Promise<void>;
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
