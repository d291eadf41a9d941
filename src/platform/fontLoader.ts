import { loadAsync } from 'expo-font';

/** Makes font files usable under the names that they are given. */
export const loadFonts = (files: Readonly<Record<string, number>>): Promise<void> => loadAsync(files);
