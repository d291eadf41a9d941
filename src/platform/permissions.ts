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
    // Whoever allows only some photos would have to choose them again each time.
    return known === 'granted' ? known : (await request()).status;
  },
});

/** What the cleaner allows the app: `request` asks where that is still open, `status` only looks. */
export const permissions = {
  camera: permission(Camera.getCameraPermissionsAsync, Camera.requestCameraPermissionsAsync),
  microphone: permission(Camera.getMicrophonePermissionsAsync, Camera.requestMicrophonePermissionsAsync),
  photoLibrary: permission(
    () => MediaLibrary.getPermissionsAsync(false, ['photo', 'video']),
    () => MediaLibrary.requestPermissionsAsync(false, ['photo', 'video']),
  ),
  location: permission(Location.getForegroundPermissionsAsync, Location.requestForegroundPermissionsAsync),
  notifications: { status: push.permission, request: push.requestPermission } satisfies Permission,
};
