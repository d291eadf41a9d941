import { Accuracy, getCurrentPositionAsync } from 'expo-location';

export type Coordinates = { latitude: number; longitude: number };

/** Returns the device's position. Rejects without the cleaner's permission. */
export async function currentPosition(): Promise<Coordinates> {
  const { coords } = await getCurrentPositionAsync({ accuracy: Accuracy.High });
  return { latitude: coords.latitude, longitude: coords.longitude };
}
