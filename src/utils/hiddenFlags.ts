import { storage } from '../platform/storage';
import { logError } from './logError';

/** Where the device remembers that the cleaner doesn't want to see a prompt again. */
export const hiddenFlag = (prompt: string) => `brindlecove_cleaner:hide_${prompt}`;

/** Nothing waits for it: when the device can't remember, the prompt comes back with the app's next start. */
export const setHiddenFlag = (key: string) => {
  storage.setItem(key, 'true').catch(logError);
};
