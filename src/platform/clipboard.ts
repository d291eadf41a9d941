import { setStringAsync } from 'expo-clipboard';

/** Returns whether the text was copied. A browser may refuse. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text);
