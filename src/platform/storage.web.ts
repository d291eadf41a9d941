/** What the browser doesn't keep, because it is full or site data is blocked, is there as long as the page is open. */
const inMemory = new Map<string, string>();

export const storage = {
  async getItem(key: string): Promise<string | null> {
    try {
      return inMemory.get(key) ?? window.localStorage.getItem(key);
    } catch {
      return null;
    }
  },
  async setItem(key: string, value: string): Promise<void> {
    inMemory.delete(key);
    try {
      window.localStorage.setItem(key, value);
    } catch {
      inMemory.set(key, value);
    }
  },
  async removeItem(key: string): Promise<void> {
    inMemory.delete(key);
    try {
      window.localStorage.removeItem(key);
    } catch {
      // Nothing is kept.
    }
  },
};
