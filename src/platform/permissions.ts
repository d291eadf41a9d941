import { Camera } from 'expo-camera';
import * as Location from 'expo-location';
import * as MediaLibrary from 'expo-media-library';
import { type PermissionStatus, push } from './push';

export type Permission = { status: () => Promise<PermissionStatus>; request: () => Promise<PermissionStatus> };

type Ask = () => Promise<{ status: PermissionStatus }>;

const permission = (status: Ask, request: Ask): Permission => ({
  status: async () => (await status()).status,
  async request() {
    const { status: known } = await status();
    // A cleaner who allows only some photos would have to select them again each time.
    return known === 'granted' ? known : (await request()).status;
  },
});

const camera = permission(Camera.getCameraPermissionsAsync, Camera.requestCameraPermissionsAsync);

/** `request` asks the cleaner if necessary, `status` only checks. */
export const permissions = {
  camera,
  /** For photos taken with the phone's camera app. */
  cameraApp: camera,
  microphone: permission(Camera.getMicrophonePermissionsAsync, Camera.requestMicrophonePermissionsAsync),
  photoLibrary: permission(
    () => MediaLibrary.getPermissionsAsync(false, ['photo']),
    () => MediaLibrary.requestPermissionsAsync(false, ['photo']),
  ),
  location: permission(Location.getForegroundPermissionsAsync, Location.requestForegroundPermissionsAsync),
  notifications: { status: push.permission, request: push.requestPermission } satisfies Permission,
};
