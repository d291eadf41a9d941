import { storage } from './storage';

const prefix = 'secure:';
const inMemory = new Map<string, string>();
const isSecret = (key: string) => key === 'password';

/** A browser has no protected storage: a password is kept only as long as the page is open, the rest beside other values. */
export const secureStorage = {
  async getItem(key: string): Promise<string | null> {
    return isSecret(key) ? (inMemory.get(key) ?? null) : storage.getItem(prefix + key);
  },
  async setItem(key: string, value: string): Promise<void> {
    if (isSecret(key)) inMemory.set(key, value);
    else await storage.setItem(prefix + key, value);
  },
  async removeItem(key: string): Promise<void> {
    if (isSecret(key)) inMemory.delete(key);
    else await storage.removeItem(prefix + key);
  },
};
