import { Accuracy, getCurrentPositionAsync } from 'expo-location';

export type Coordinates = { latitude: number; longitude: number };

/** Where the device is now. Fails without the cleaner's leave. */
export async function currentPosition(): Promise<Coordinates> {
  const { coords } = await getCurrentPositionAsync({ accuracy: Accuracy.High });
  return { latitude: coords.latitude, longitude: coords.longitude };
}
