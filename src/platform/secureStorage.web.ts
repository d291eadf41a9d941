import { storage } from './storage';

const prefix = 'secure:';

/** Browsers have no secure storage. Passwords aren't stored, and other values go to the normal storage. */
export const secureStorage = {
  getItem: (key: string): Promise<string | null> => storage.getItem(prefix + key),
  setItem: async (key: string, value: string): Promise<void> => (key === 'password' ? undefined : storage.setItem(prefix + key, value)),
  removeItem: (key: string): Promise<void> => storage.removeItem(prefix + key),
};
