import { Accuracy, getCurrentPositionAsync, type LocationOptions } from 'expo-location';

export type Coordinates = { latitude: number; longitude: number };

/** Returns the device's position. Rejects without the cleaner's permission. */
export async function currentPosition(): Promise<Coordinates> {
  // `maximumAge` is for browsers. By default, expo-location accepts a position of any age there.
  const options = { accuracy: Accuracy.High, maximumAge: 0 } as LocationOptions;
  const { coords } = await getCurrentPositionAsync(options);
  return { latitude: coords.latitude, longitude: coords.longitude };
}
