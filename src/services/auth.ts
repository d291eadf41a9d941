import { device } from '../platform/device';
import { clientId, clientSecret } from '../utils/config';
import { http } from './http';

export async function fetchMinimumAppVersion(): Promise<number | undefined> {
  const { data } = await http.get<{ android?: number }>('/api/3.0/contractors/minimum-app-version');
  return data.android;
}

type Credential = { deviceId: string; type: 'email' | 'sms'; value: string | null };

/** Logs a known device in again, without a password. Gives the access token. */
export async function sessionLogin({ deviceId, type, value }: Credential): Promise<string | undefined> {
  const { data } = await http.post<{ token?: string }>(
    '/api/1.0/contractors/session-login?appType=cleaner',
    { device_token: deviceId, credential_type: type, credential_value: value },
    { errorHandle: false },
  );
  return data.token;
}

type TokenAnswer = { access_token?: string; data?: { access_token?: string } };

/** Gives the access token for an e-mail and its password. */
export async function requestPasswordToken(username: string, password: string, isAdmin = false): Promise<string | undefined> {
  const { data } = await http.post<TokenAnswer>(isAdmin ? '/api/3.0/oauth/admin' : '/oauth/token', {
    grant_type: 'password',
    client_id: clientId,
    username,
    password,
    client_secret: clientSecret,
    scope: '*',
  });
  return data.data?.access_token ?? data.access_token;
}

/** Makes the device known, so that it can log in again without a password. */
export async function updateTokens(deviceId: string, accessToken: string): Promise<void> {
  await http.post(
    '/api/1.0/contractors/update-tokens',
    {
      device_token: deviceId,
      access_token: accessToken,
      app_version: device.versionCode,
      device_name: device.name,
      os: `android ${device.osVersion}`,
    },
    { headers: { Authorization: `Bearer ${accessToken}` } },
  );
}

export async function forgetTokens(): Promise<void> {
  await http.post('/api/1.0/contractors/forget-tokens');
}
