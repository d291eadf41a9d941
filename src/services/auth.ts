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

/** Logs in without a password, on a device that the server knows. Returns the access token. */
export async function sessionLogin(type: CredentialType, value: string | null, deviceId?: string): Promise<string | undefined> {
  const { data } = await http.post<{ token?: string }>(
    '/api/1.0/contractors/session-login?appType=cleaner',
    { device_token: deviceId ?? (await getDeviceId()), credential_type: type, credential_value: value },
    // The default header may belong to an expired session.
    { answer: 'record', errorHandle: false, isLogIn: true, headers: { Authorization: null } },
  );
  return data.token;
}

export const logInAgain = async () => sessionLogin('email', await secureStorage.getItem('email'));

type TokenAnswer = { access_token?: string; data?: { access_token?: string } };

const passwordGrant = (username: string, password: string) => ({
  grant_type: 'password',
  client_id: clientId,
  username,
  password,
  client_secret: clientSecret,
});

/** Returns an access token. An administrator's password opens every cleaner's account. */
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
 * Logs in with a password. If one with spaces around it fails, tries again: after a refusal without the spaces, because the sign-up removes
 * them, otherwise unchanged, so that the error message is shown. Also returns the accepted password.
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

/** Returns an access token, for a new account or to check a password. */
export async function requestAccountToken(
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

/** Registers the device, so that it can log in again without a password. If this fails, the cleaner is logged in all the same. */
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

/** Tells the server where to send this device's push messages. */
export async function updatePushToken(token: string): Promise<void> {
  const { status } = await http.post('/api/1.0/contractors/update-expo-push-token', `expo_push_token=${encodeURIComponent(token)}`, {
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    errorHandle: false,
  });
  if (status !== 200) throw new Error(`The push token was answered with ${status}`);
}

/** Ends a session on the server, by default the current one. On the device, the log-out doesn't depend on this request. */
export async function forgetTokens(accessToken?: string): Promise<void> {
  const headers = accessToken ? { Authorization: `Bearer ${accessToken}` } : undefined;
  await http.post('/api/1.0/contractors/forget-tokens', undefined, { errorHandle: false, headers });
}

/** Ends the device's session. Stores the log-out first, in case the app ends before the response arrives. */
export async function endSession(): Promise<void> {
  await unfinishedLogout.remember({ email: await secureStorage.getItem('email'), deviceId: await getDeviceId() });
  try {
    await forgetTokens();
    await unfinishedLogout.forget();
  } catch (error) {
    // The session may have expired already, but the server would still let the device log in again.
    if (!isFoundWrong(error)) throw error;
    await finishLogout();
  }
}

/**
 * Completes a log-out that hasn't reached the server, or leaves it to the next call. Every log-in waits for it, because a log-in registers
 * the device for the next cleaner.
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
    // If the server refuses the log-in, it has already forgotten the device.
    if (!isFoundWrong(error)) throw error;
  }
  await unfinishedLogout.forget();
}

export async function checkAdminSession(username: string, password: string): Promise<number | undefined> {
  const { data } = await http.post<{ data?: { admin_id?: number } }>(
    '/api/3.0/admin/check-session',
    { username, password },
    { answer: 'record' },
  );
  return data.data?.admin_id;
}
