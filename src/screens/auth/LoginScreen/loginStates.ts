import type { HardwareAuthState } from '../../../hooks/useHardwareAuthContext';

/** `RECOVER_PASSWORD` is unused, because the recovery has its own screen. */
export type LoginStates =
  'LANGUAGE_SELECTION' | 'CORRECT_APP' | 'INVITATION_CODE' | 'WELCOME' | 'SIGN_IN' | 'RECOVER_PASSWORD' | 'HARDWARE';

/** Whether "Sign In" opens the biometric log-in or the form. */
export type SignInStates = 'HARDWARE' | 'FORM';

const canLogInWithHardware = ({ enrolled, email, password, enabled, authTypeName }: HardwareAuthState) =>
  Boolean(enrolled && email && password && enabled && authTypeName);

export function getInitialLoginState(hardwareAuthState: HardwareAuthState): LoginStates {
  if (!hardwareAuthState.email) return 'LANGUAGE_SELECTION';
  return canLogInWithHardware(hardwareAuthState) ? 'HARDWARE' : 'SIGN_IN';
}

export const getInitialSignInState = (hardwareAuthState: HardwareAuthState): SignInStates =>
  canLogInWithHardware(hardwareAuthState) ? 'HARDWARE' : 'FORM';
