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

/** What a log-in or log-out hands to the loader; nothing at the app's start. */
export type AuthLoaderParams = {
  isLogout?: boolean;
  /** With "Bearer " in front. Without it the device logs in by itself. */
  accessToken?: string;
  credentialType?: CredentialType;
  credentialValue?: string;
  localeId?: number | null;
  /** Kept for the next log-in by the phone's own check. */
  password?: string;
  /** Only after a sign-up. */
  onboarding?: Onboarding;
  /** The new account's address, with which the cleaner can log in when the app can't be opened right away. */
  email?: string;
};

/** Whether the app has started by itself, without anybody logging in just now. */
export const isAutomatic = ({ accessToken, credentialValue }: AuthLoaderParams) => !accessToken && credentialValue === undefined;

export async function minimumVersionCheck(): Promise<void> {
  const minimum = await fetchMinimumAppVersion();
  if (minimum !== undefined && device.versionCode < minimum) throw new MinimumVersionCheckError();
}

/** Gives the value of the "Authorization" header. */
export async function sessionLogin(params: AuthLoaderParams): Promise<string> {
  if (isAutomatic(params) && (await unfinishedLogout.exists())) {
    finishLogout();
    throw new SessionLoginError('The cleaner has logged out');
  }
  try {
    const token = await requestToken(params);
    if (token) return `Bearer ${token}`;
  } catch (cause) {
    throw new SessionLoginError('The platform refuses the device', { cause });
  }
  throw new SessionLoginError('The session log-in gave no token');
}

function requestToken(params: AuthLoaderParams) {
  const { credentialType, credentialValue } = params;
  if (credentialType && credentialValue) return requestSession(credentialType, credentialValue);
  // After a recovery by link the phone may still keep the address of another cleaner.
  return isAutomatic(params) ? logInAgain() : requestSession('email', null);
}

export async function loadContractor({ localeId }: AuthLoaderParams): Promise<ContractorAnswer> {
  try {
    return await fetchContractorData(localeId);
  } catch (error) {
    throw isFoundWrong(error) ? new NotACleanerError() : error;
  }
}
