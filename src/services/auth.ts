import { device } from '../platform/device';
import { clientId, clientSecret } from '../utils/config';
import { getDeviceId } from '../utils/getDeviceId';
import { http } from './http';

export async function fetchMinimumAppVersion(): Promise<number | undefined> {
  const { data } = await http.get<{ android?: number }>('/api/3.0/contractors/minimum-app-version', { answer: 'record' });
  return data.android;
}

export type CredentialType = 'email' | 'sms';

/** Logs a known device in again, without a password. Gives the access token. */
export async function sessionLogin(type: CredentialType, value: string | null): Promise<string | undefined> {
  const { data } = await http.post<{ token?: string }>(
    '/api/1.0/contractors/session-login?appType=cleaner',
    { device_token: await getDeviceId(), credential_type: type, credential_value: value },
    { answer: 'record', errorHandle: false },
  );
  return data.token;
}

type TokenAnswer = { access_token?: string; data?: { access_token?: string } };

const passwordGrant = (username: string, password: string) => ({
  grant_type: 'password',
  client_id: clientId,
  username,
  password,
  client_secret: clientSecret,
});

/** Gives the access token for an e-mail and its password; an administrator's password opens every cleaner's account. */
export async function requestPasswordToken(username: string, password: string, isAdmin = false): Promise<string | undefined> {
  const { data } = await http.post<TokenAnswer>(
    isAdmin ? '/api/3.0/oauth/admin' : '/oauth/token',
    {
      ...passwordGrant(username, password),
      scope: '*',
    },
    { answer: 'record' },
  );
  return data.data?.access_token ?? data.access_token;
}

/** Gives the first access token of an account that has just been created. */
export async function requestNewAccountToken(
  { email, password }: { email: string; password: string },
  { errorHandle = true } = {},
): Promise<string | undefined> {
  const { data } = await http.post<TokenAnswer>('/oauth/token', passwordGrant(email, password), { answer: 'record', errorHandle });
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
    { headers: { Authorization: `Bearer ${accessToken}` }, errorHandle: false },
  );
}

/** Tells the platform where this phone gets its push messages. */
export async function updatePushToken(token: string): Promise<void> {
  const { status } = await http.post('/api/1.0/contractors/update-expo-push-token', `expo_push_token=${encodeURIComponent(token)}`, {
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
  });
  if (status !== 200) throw new Error(`The push token was answered with ${status}`);
}

/** Who logs out is out, also when the platform doesn't hear of it. */
export async function forgetTokens(): Promise<void> {
  await http.post('/api/1.0/contractors/forget-tokens', undefined, { errorHandle: false });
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
