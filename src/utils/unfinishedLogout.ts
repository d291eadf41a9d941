import { storage } from '../platform/storage';

const key = 'brindlecove_cleaner:unfinished_logout';

/**
 * A log-out that the platform couldn't be told of: it would still let this device in without a password.
 * The mark stays until somebody logs in, or sets a new password.
 */
export const unfinishedLogout = {
  remember: (): Promise<void> => storage.setItem(key, 'true'),
  exists: async (): Promise<boolean> => (await storage.getItem(key)) !== null,
  forget: (): Promise<void> => storage.removeItem(key),
};
