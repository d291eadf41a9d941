import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** What the platform may know of the device that the app runs on. */
export const device = {
  modelName: Device.modelName ?? '',
  name: Device.deviceName ?? '',
  osVersion: String(Platform.Version),
  /** The build's number in the store: it rises with every release. */
  versionCode: Number(Application.nativeBuildVersion),
  id: async (): Promise<string> => Application.getAndroidId(),
  /** The phone's own never changes. */
  renewId: async (): Promise<void> => {},
};
