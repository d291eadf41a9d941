import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import type { Permission } from './permissions';
import { type PermissionStatus, push } from './push';

/** Files are chosen one by one in a browser, which needs no leave. */
const granted: Permission = { status: async () => 'granted', request: async () => 'granted' };

export const permissions = {
  camera: capture('camera', { video: true }),
  microphone: capture('microphone', { audio: true }),
  photoLibrary: granted,
  location: {
    status: async () => (await getForegroundPermissionsAsync()).status,
    request: async () => (await requestForegroundPermissionsAsync()).status,
  } satisfies Permission,
  notifications: { status: push.permission, request: push.requestPermission } satisfies Permission,
};

/** A browser asks by opening the device, which is closed again at once. */
function capture(name: 'camera' | 'microphone', constraints: MediaStreamConstraints): Permission {
  const status = async (): Promise<PermissionStatus> => {
    try {
      const { state } = await navigator.permissions.query({ name });
      return state === 'prompt' ? 'undetermined' : state;
    } catch {
      return 'undetermined'; // not every browser can tell
    }
  };
  const request = async (): Promise<PermissionStatus> => {
    try {
      const stream = await navigator.mediaDevices.getUserMedia(constraints);
      for (const track of stream.getTracks()) track.stop();
      return 'granted';
    } catch (error) {
      const isQuestionLeftOpen = error instanceof DOMException && error.name === 'NotAllowedError' && (await status()) === 'undetermined';
      return isQuestionLeftOpen ? 'undetermined' : 'denied';
    }
  };
  return { status, request };
}
