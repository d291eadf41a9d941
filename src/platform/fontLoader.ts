import { loadAsync } from 'expo-font';

/** Registers font files under the given names. */
export const loadFonts = (files: Readonly<Record<string, number>>): Promise<void> => loadAsync(files);
