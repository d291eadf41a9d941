import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** Information about the device for the server. */
export const device = {
  modelName: Device.modelName ?? '',
  name: Device.deviceName ?? '',
  osVersion: String(Platform.Version),
  /** The build number, which rises with every release. */
  versionCode: Number(Application.nativeBuildVersion),
  id: async (): Promise<string> => Application.getAndroidId(),
  /** Does nothing, because Android's id never changes. */
  renewId: async (): Promise<void> => {},
};
