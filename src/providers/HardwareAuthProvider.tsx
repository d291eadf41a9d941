/*
 * Keeps the account in two layers: `stored`, read once on mount, and `changes`, which lies on top
 * of it. An effect copies changed fields to secure storage and skips null, so deleting takes a
 * separate path: the forget methods first remove the stored values and then merge nulls. The ref
 * `written` connects both paths by telling the effect what storage already has. At a log-in,
 * `forgetOtherAccount` must finish before the new e-mail is merged, because it compares that
 * e-mail with the stored one.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { HardwareAuthContext, type HardwareAuthState, initialHardwareAuthState } from '../hooks/useHardwareAuthContext';
import { useMountEffect } from '../hooks/useMountEffect';
import { useT } from '../hooks/useT';
import type { BiometricMethod } from '../platform/biometrics';
import { secureStorage } from '../platform/secureStorage';
import { HardwareAuthHelper } from '../utils/hardwareAuth';
import { logError } from '../utils/logError';

/**
 * Holds the method and not its display name, which is translated at each render.
 */
type Stored = Omit<HardwareAuthState, 'authTypeName'> & { method: BiometricMethod | null };

const methodNames: Record<BiometricMethod, string> = {
  face: 'hardwareAuthentication.faceRecognition',
  fingerprint: 'hardwareAuthentication.fingerprint',
};

/** Storage keys of the fields. If a field becomes null, its stored value remains. */
const items = [
  ['enabled', 'hwAuthEnabled'],
  ['email', 'email'],
  ['password', 'password'],
  ['picture', 'picture'],
  ['name', 'name'],
  ['biometricAuthentication', 'hwAuthEnabled'],
] as const;

/** Provides the account that logged in last, and stores its changes in the device's secure storage. */
export function HardwareAuthProvider({ children }: { children: ReactNode }) {
  const t = useT();
  const [stored, setStored] = useState<Stored>({ ...initialHardwareAuthState, method: null });
  const [isRead, setIsRead] = useState(false);
  // Separate from `stored`, so that values loaded late don't overwrite changes.
  const [changes, setChanges] = useState<Partial<HardwareAuthState>>({});

  const { method, ...fields } = stored;
  // The changes come last, so a null among them hides a loaded value, as after `forgetPassword`.
  const hardwareAuthState = { ...fields, authTypeName: method && t(methodNames[method]), ...changes };

  // A failed read is logged and leaves the initial state, but `isRead` still becomes true, so that
  // nothing waits for it forever.
  useMountEffect(() => {
    readStored()
      .then(setStored, logError)
      .finally(() => setIsRead(true));
  });

  // The last value of each field known to be handled in storage. It is a ref because updating it
  // needs no render.
  const written = useRef<Partial<HardwareAuthState>>({});
  useEffect(() => {
    for (const [field, key] of items) {
      const value = changes[field];
      // Null and undefined would otherwise be stored as the words 'null' and 'undefined'. False
      // passes this check and is stored as 'false'.
      if (value === null || value === undefined || value === written.current[field]) continue;
      written.current = { ...written.current, [field]: value };
      secureStorage.setItem(key, String(value)).catch(logError);
    }
  }, [changes]);

  // The password is kept in case a biometric log-in is set up later. Browsers have none, and the next user could find the password.
  const withoutPassword = Platform.OS === 'web' && { password: null };
  // On a phone, `withoutPassword` is false and spreading it adds nothing. In a browser it comes
  // last, so its null beats a merged password.
  const mergeHardwareAuthState = (merged: Partial<HardwareAuthState>) =>
    setChanges((current) => ({ ...current, ...merged, ...withoutPassword }));

  /** Merges values that are already stored, so that they aren't written again. */
  const mergeWritten = (fields: Partial<HardwareAuthState>) => {
    // Comes before the state change, so that the effect which follows finds equal values and
    // writes nothing.
    written.current = { ...written.current, ...fields };
    mergeHardwareAuthState(fields);
  };

  const forgetAccount = async () => {
    await HardwareAuthHelper.clearData(false);
    // Besides clearing the state, the recorded nulls make the next account's password count as new
    // even if it is the same.
    mergeWritten({ password: null, picture: null, name: null });
  };

  const forgetOtherAccount = async (email: string) => {
    const storedEmail = await secureStorage.getItem('email');
    // Without a stored e-mail, as at the first log-in, there is no other account and nothing to
    // delete.
    const isOther = storedEmail !== null && storedEmail !== email;
    if (isOther) await forgetAccount();
    // A choice made at the log-in wins, even if it is false. Without one, another account gets
    // false, and the same account gets undefined, which leaves its setting alone.
    const enabled = changes.enabledAtLogIn ?? (isOther ? false : undefined);
    if (enabled !== undefined) {
      await HardwareAuthHelper.setHardwareAuthEnabled(enabled);
      // The choice is cleared once applied, so that it can't affect a later log-in.
      mergeWritten({ enabled, biometricAuthentication: enabled, enabledAtLogIn: undefined });
    }
    return isOther;
  };

  const forgetPassword = async () => {
    await secureStorage.removeItem('password');
    mergeWritten({ password: null });
  };

  const value = {
    hardwareAuthState,
    isRead,
    setHardwareAuthState: setChanges,
    mergeHardwareAuthState,
    forgetOtherAccount,
    forgetAccount,
    forgetPassword,
    refetchEnrolledStatus: async () => mergeHardwareAuthState({ enrolled: await HardwareAuthHelper.isUserEnrolled() }),
    clearCustomerInfo: () => {
      HardwareAuthHelper.clearData().catch(logError);
    },
  };
  return <HardwareAuthContext.Provider value={value}>{children}</HardwareAuthContext.Provider>;
}

async function readStored(): Promise<Stored> {
  // The reads run side by side, and one failure rejects them all. Results are matched by position,
  // so the four keys at the end must keep the order of the last four names.
  const [isEnrolled, method, enabled, onboarding, email, password, picture, name] = await Promise.all([
    HardwareAuthHelper.isUserEnrolled(),
    HardwareAuthHelper.getSupportedAuthType(),
    HardwareAuthHelper.isHardwareAuthEnabled(),
    HardwareAuthHelper.getOnboardingData(),
    ...(['email', 'password', 'picture', 'name'] as const).map(secureStorage.getItem),
  ]);
  return {
    enrolled: isEnrolled && method !== null,
    method,
    enabled,
    biometricAuthentication: enabled,
    onboarding,
    email,
    password,
    picture,
    name,
  };
}
