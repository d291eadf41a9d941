import type { HardwareAuthState } from '../../../hooks/useHardwareAuthContext';

/** The steps of the login screen; one shows at a time. */
export type LoginStates =
  'LANGUAGE_SELECTION' | 'CORRECT_APP' | 'INVITATION_CODE' | 'WELCOME' | 'SIGN_IN' | 'RECOVER_PASSWORD' | 'HARDWARE';

/** Where "Sign In" leads: to the phone's own check, or to the form. */
export type SignInStates = 'HARDWARE' | 'FORM';

const canLogInWithHardware = ({ enrolled, email, password, enabled, authTypeName }: HardwareAuthState) =>
  Boolean(enrolled && email && password && enabled && authTypeName);

export function getInitialLoginState(hardwareAuthState: HardwareAuthState): LoginStates {
  if (!hardwareAuthState.email) return 'LANGUAGE_SELECTION';
  return canLogInWithHardware(hardwareAuthState) ? 'HARDWARE' : 'SIGN_IN';
}

export const getInitialSignInState = (hardwareAuthState: HardwareAuthState): SignInStates =>
  canLogInWithHardware(hardwareAuthState) ? 'HARDWARE' : 'FORM';
