import { device } from '../platform/device';
import { secureStorage } from '../platform/secureStorage';
import { clientId, clientSecret } from '../utils/config';
import { getDeviceId } from '../utils/getDeviceId';
import { logError } from '../utils/logError';
import { isFoundWrong } from '../utils/requestError';
import { sendOnce } from '../utils/sendOnce';
import { unfinishedLogout } from '../utils/unfinishedLogout';
import { type ErrorHandling, http } from './http';

export async function fetchMinimumAppVersion(config?: ErrorHandling): Promise<number | undefined> {
  const { data } = await http.get<{ android?: number }>('/api/3.0/contractors/minimum-app-version', { answer: 'record', ...config });
  return data.android;
}

export type CredentialType = 'email' | 'sms';

/** Logs a known device in again, without a password. Gives the access token. */
export async function sessionLogin(type: CredentialType, value: string | null, deviceId?: string): Promise<string | undefined> {
  const { data } = await http.post<{ token?: string }>(
    '/api/1.0/contractors/session-login?appType=cleaner',
    { device_token: deviceId ?? (await getDeviceId()), credential_type: type, credential_value: value },
    // A session that has ended has no say in it.
    { answer: 'record', errorHandle: false, isLogIn: true, headers: { Authorization: null } },
  );
  return data.token;
}

/** Logs the cleaner in again whom the phone knows. */
export const logInAgain = async () => sessionLogin('email', await secureStorage.getItem('email'));

type TokenAnswer = { access_token?: string; data?: { access_token?: string } };

const passwordGrant = (username: string, password: string) => ({
  grant_type: 'password',
  client_id: clientId,
  username,
  password,
  client_secret: clientSecret,
});

/** Gives the access token for an e-mail and its password; an administrator's password opens every cleaner's account. */
async function requestPasswordToken(
  username: string,
  password: string,
  isAdmin = false,
  { errorHandle = true } = {},
): Promise<string | undefined> {
  await finishLogout();
  const { data } = await http.post<TokenAnswer>(
    isAdmin ? '/api/3.0/oauth/admin' : '/oauth/token',
    {
      ...passwordGrant(username, password),
      scope: '*',
    },
    { answer: 'record', isLogIn: true, errorHandle },
  );
  return data.data?.access_token ?? data.access_token;
}

/**
 * The sign-up drops the blanks around a pasted password: one that is refused with them is tried once without.
 * Gives the password that was accepted, too.
 */
export async function logInWithPassword(username: string, typedPassword: string, isAdmin = false) {
  const attempt = async (password: string, options = {}) => ({
    password,
    token: await requestPasswordToken(username, password, isAdmin, options),
  });
  const trimmed = typedPassword.trim();
  if (trimmed === typedPassword) return attempt(typedPassword);
  return attempt(typedPassword, { errorHandle: false }).catch((error) => attempt(isFoundWrong(error) ? trimmed : typedPassword));
}

/** Gives the first access token of an account that has just been created. */
export async function requestNewAccountToken(
  { email, password }: { email: string; password: string },
  { errorHandle = true } = {},
): Promise<string | undefined> {
  await finishLogout();
  const { data } = await http.post<TokenAnswer>('/oauth/token', passwordGrant(email, password), {
    answer: 'record',
    isLogIn: true,
    errorHandle,
  });
  return data.access_token;
}

/** Makes the device known, so that it can log in again without a password. The cleaner gets in all the same when that fails. */
export async function updateTokens(accessToken: string): Promise<void> {
  await http.post(
    '/api/1.0/contractors/update-tokens',
    {
      device_token: await getDeviceId(),
      access_token: accessToken,
      app_version: device.versionCode,
      device_name: device.name,
      os: `android ${device.osVersion}`,
    },
    { headers: { Authorization: `Bearer ${accessToken}` }, errorHandle: false, isLogIn: true },
  );
}

/** Tells the platform where this phone gets its push messages. */
export async function updatePushToken(token: string): Promise<void> {
  const { status } = await http.post('/api/1.0/contractors/update-expo-push-token', `expo_push_token=${encodeURIComponent(token)}`, {
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
  });
  if (status !== 200) throw new Error(`The push token was answered with ${status}`);
}

/** Who logs out is out, also when the platform doesn't hear of it. Without an access token it is the one of every request. */
export async function forgetTokens(accessToken?: string): Promise<void> {
  const headers = accessToken ? { Authorization: `Bearer ${accessToken}` } : undefined;
  await http.post('/api/1.0/contractors/forget-tokens', undefined, { errorHandle: false, headers });
}

/** Ends the device's session. The mark comes first: it holds also when the app ends before the answer is there. */
export async function endSession(): Promise<void> {
  await unfinishedLogout.remember({ email: await secureStorage.getItem('email'), deviceId: await getDeviceId() });
  try {
    await forgetTokens();
    await unfinishedLogout.forget();
  } catch (error) {
    // The platform may have ended the session already, and would still open another one.
    if (!isFoundWrong(error)) throw error;
    await finishLogout();
  }
}

/**
 * Tells the platform of a log-out that it hasn't heard of, or else leaves that to the next time. Each log-in waits for it:
 * afterwards the device is known as the next cleaner's.
 */
export async function finishLogout(): Promise<void> {
  await sendOnce('unfinished log-out', endLeftSession, async () => false).catch(logError);
}

async function endLeftSession() {
  const left = await unfinishedLogout.read();
  if (!left) return;
  try {
    const token = await sessionLogin('email', left.email, left.deviceId);
    if (token) await forgetTokens(token);
  } catch (error) {
    // Else the platform doesn't let the device in any more.
    if (!isFoundWrong(error)) throw error;
  }
  await unfinishedLogout.forget();
}

/** Gives the administrator's id; nothing when the platform doesn't name one. */
export async function checkAdminSession(username: string, password: string): Promise<number | undefined> {
  const { data } = await http.post<{ data?: { admin_id?: number } }>(
    '/api/3.0/admin/check-session',
    { username, password },
    { answer: 'record' },
  );
  return data.data?.admin_id;
}
