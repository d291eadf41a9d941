import { Platform } from 'react-native';
import { apiUrl, appEnv } from '../utils/config';
import { getAppVersion } from '../utils/getAppVersion';
import { http } from './http';

const appHeaders = {
  Accept: 'application/json',
  'BRCV-Mobile-Platform': 'android',
  'App-Type': 'cleaner',
  // A browser sends its own, which a page can't change.
  ...(Platform.OS !== 'web' && { 'User-Agent': `android/BrindlecoveCleaner/${getAppVersion()}` }),
};

/** Sets the base URL and the headers of all requests, logged in or not. */
export function setRequestDefaults() {
  http.defaults.baseURL = apiUrl;
  Object.assign(http.defaults.headers.common, appHeaders);
  if (appEnv !== 'development') return;
  http.interceptors.request.use((request) => ({ ...request, params: { ...request.params, XDEBUG_SESSION_START: '' } }));
}

const sessionHeaders = ['Authorization', 'Admin-Id'];

/** Sets the headers of all requests between log-in and log-out. */
export function setSessionHeaders(authorization: string, adminId?: string | number | null) {
  clearSessionHeaders();
  Object.assign(http.defaults.headers.common, { Authorization: authorization }, adminId && { 'Admin-Id': adminId });
}

export function clearSessionHeaders() {
  for (const name of sessionHeaders) delete http.defaults.headers.common[name];
}

/** Whether an administrator is logged in as the cleaner. Components use `useAdminSession`. */
export const isAdminSession = () => Boolean(http.defaults.headers.common['Admin-Id']);
