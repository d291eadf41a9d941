import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import type { Permission } from './permissions';
import { push } from './push';

/** Files are chosen one by one in a browser, which needs no leave. */
const granted: Permission = { status: async () => 'granted', request: async () => 'granted' };

export const permissions = {
  camera: granted,
  microphone: granted,
  photoLibrary: granted,
  location: {
    status: async () => (await getForegroundPermissionsAsync()).status,
    request: async () => (await requestForegroundPermissionsAsync()).status,
  } satisfies Permission,
  notifications: { status: push.permission, request: push.requestPermission } satisfies Permission,
};
