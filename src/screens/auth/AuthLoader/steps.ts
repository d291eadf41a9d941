import { device } from '../../../platform/device';
import {
  type CredentialType,
  fetchMinimumAppVersion,
  finishLogout,
  logInAgain,
  sessionLogin as requestSession,
} from '../../../services/auth';
import { type ContractorAnswer, fetchContractorData } from '../../../services/contractor';
import type { Onboarding } from '../../../utils/onboarding';
import { isFoundWrong } from '../../../utils/requestError';
import { unfinishedLogout } from '../../../utils/unfinishedLogout';
import { MinimumVersionCheckError, NotACleanerError, SessionLoginError } from './failures';

/** Parameters of a log-in or log-out. There are none when the app starts. */
export type AuthLoaderParams = {
  isLogout?: boolean;
  /** Includes the "Bearer " prefix. If there is no token, the device logs in without a password. */
  accessToken?: string;
  credentialType?: CredentialType;
  credentialValue?: string;
  localeId?: number | null;
  /** Stored for the next biometric log-in. */
  password?: string;
  /** Only set after a sign-up. */
  onboarding?: Onboarding;
  /** Address of a new account. Prefills the login form if the app can't be opened right after the sign-up. */
  email?: string;
};

/** Whether this is the automatic log-in at the app's start. */
export const isAutomatic = ({ accessToken, credentialValue }: AuthLoaderParams) => !accessToken && credentialValue === undefined;

export async function minimumVersionCheck(): Promise<void> {
  const minimum = await fetchMinimumAppVersion();
  if (minimum !== undefined && device.versionCode < minimum) throw new MinimumVersionCheckError();
}

/** Returns the value of the `Authorization` header. */
export async function sessionLogin(params: AuthLoaderParams): Promise<string> {
  if (isAutomatic(params) && (await unfinishedLogout.exists())) {
    finishLogout();
    throw new SessionLoginError('The cleaner has logged out');
  }
  try {
    const token = await requestToken(params);
    if (token) return `Bearer ${token}`;
  } catch (cause) {
    throw new SessionLoginError('The device could not log in', { cause });
  }
  throw new SessionLoginError('The session log-in gave no token');
}

function requestToken(params: AuthLoaderParams) {
  const { credentialType, credentialValue } = params;
  if (credentialType && credentialValue) return requestSession(credentialType, credentialValue);
  // After a password recovery by link, the phone may still have another cleaner's address stored, so don't send it.
  return isAutomatic(params) ? logInAgain() : requestSession('email', null);
}

export async function loadContractor({ localeId }: AuthLoaderParams): Promise<ContractorAnswer> {
  try {
    return await fetchContractorData(localeId);
  } catch (error) {
    throw isFoundWrong(error) ? new NotACleanerError() : error;
  }
}
