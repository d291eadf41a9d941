import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import type { Permission } from './permissions';
import { type PermissionStatus, push } from './push';

/** In a browser, the cleaner selects each file, which needs no permission. Asking for one could prevent the file dialog. */
const granted: Permission = { status: async () => 'granted', request: async () => 'granted' };

export const permissions = {
  camera: capture('camera', { video: true }),
  cameraApp: granted,
  microphone: capture('microphone', { audio: true }),
  photoLibrary: granted,
  location: {
    // Safari 15 can't tell the status, and asks when the location is looked up.
    status: async () => ('permissions' in navigator ? (await getForegroundPermissionsAsync()).status : 'granted'),
    request: requestLocation,
  } satisfies Permission,
  notifications: { status: push.permission, request: push.requestPermission } satisfies Permission,
};

const statusOf = ({ state }: { state: PermissionState }): PermissionStatus => (state === 'prompt' ? 'undetermined' : state);

/** Browsers ask by looking up the location, which can take minutes or fail. The cleaner's answer is known before that. */
async function requestLocation(): Promise<PermissionStatus> {
  const permission = await navigator.permissions.query({ name: 'geolocation' });
  const answer = new Promise<PermissionStatus>((resolve) => {
    permission.onchange = () => resolve(statusOf(permission));
  });
  return Promise.race([answer, requestForegroundPermissionsAsync().then(({ status }) => status)]);
}

/** Browsers ask by opening the device, so it is closed again immediately. */
function capture(name: 'camera' | 'microphone', constraints: MediaStreamConstraints): Permission {
  const known = async () => {
    try {
      return statusOf(await navigator.permissions.query({ name }));
    } catch {
      // Not every browser supports this query.
      return undefined;
    }
  };
  const request = async (): Promise<PermissionStatus> => {
    try {
      const stream = await navigator.mediaDevices.getUserMedia(constraints);
      for (const track of stream.getTracks()) track.stop();
      return 'granted';
    } catch (error) {
      const isQuestionLeftOpen = error instanceof DOMException && error.name === 'NotAllowedError' && (await known()) === 'undetermined';
      return isQuestionLeftOpen ? 'undetermined' : 'denied';
    }
  };
  return { status: async () => (await known()) ?? 'undetermined', request };
}
