import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  type LocationOptions,
  requestForegroundPermissionsAsync,
} from 'expo-location';

export type Coordinates = { latitude: number; longitude: number };

/** Returns the device's position. Rejects without the cleaner's permission. */
export async function currentPosition(): Promise<Coordinates> {
  // `maximumAge` is for browsers. By default, expo-location accepts a position of any age there.
  const options = { accuracy: Accuracy.High, maximumAge: 0 } as LocationOptions;
  const { coords } = await getCurrentPositionAsync(options);
  return { latitude: coords.latitude, longitude: coords.longitude };
}

/**
 * Asks for a permission that Android has forgotten, e.g. after "Only this time". Returns whether the cleaner grants it. Expo reports a final
 * refusal in the same way, but then Android shows no question.
 */
export async function regainPermission(): Promise<boolean> {
  const { canAskAgain } = await getForegroundPermissionsAsync();
  return !canAskAgain && (await requestForegroundPermissionsAsync()).granted;
}
