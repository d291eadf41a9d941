import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  type LocationOptions,
  requestForegroundPermissionsAsync,
} from 'expo-location';

export type Coordinates = { latitude: number; longitude: number };

const HOUR = 60 * 60 * 1000;

/** Returns the device's position. Rejects without the cleaner's permission, or if an hour has passed since `start`. */
export async function currentPosition(start = Date.now()): Promise<Coordinates> {
  // `maximumAge` is for browsers. By default, expo-location accepts a position of any age there.
  const options = { accuracy: Accuracy.High, maximumAge: 0 } as LocationOptions;
  const { coords } = await getCurrentPositionAsync(options);
  // A cleaner who answers the question for the permission late may be at home.
  if (Date.now() - start > HOUR) throw new Error('The position came too late.');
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
