import { storage } from '../platform/storage';
import { logError } from './logError';

/** Returns the storage key for a prompt that the cleaner has hidden. */
export const hiddenFlagKey = (prompt: string) => `brindlecove_cleaner:hide_${prompt}`;

/** Stores the flag in the background. If that fails, the prompt appears again after a restart. */
export const setHiddenFlag = (key: string) => {
  storage.setItem(key, 'true').catch(logError);
};
