import { storage } from './storage';

const prefix = 'secure:';

/** A browser has no protected storage: it keeps no password, and the rest beside other values. */
export const secureStorage = {
  getItem: (key: string): Promise<string | null> => storage.getItem(prefix + key),
  setItem: async (key: string, value: string): Promise<void> => (key === 'password' ? undefined : storage.setItem(prefix + key, value)),
  removeItem: (key: string): Promise<void> => storage.removeItem(prefix + key),
};
