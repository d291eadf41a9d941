/** What the browser doesn't keep, because it is full or site data is blocked, is there as long as the page is open. */
function openArea(find: () => Storage) {
  const inMemory = new Map<string, string>();
  return {
    getItem(key: string): string | null {
      try {
        return inMemory.get(key) ?? find().getItem(key);
      } catch {
        return null;
      }
    },
    setItem(key: string, value: string): void {
      inMemory.delete(key);
      try {
        find().setItem(key, value);
      } catch {
        inMemory.set(key, value);
      }
    },
    removeItem(key: string): void {
      inMemory.delete(key);
      try {
        find().removeItem(key);
      } catch {
        // Nothing is kept.
      }
    },
  };
}

const area = openArea(() => window.localStorage);

export const storage = {
  getItem: async (key: string) => area.getItem(key),
  setItem: async (key: string, value: string) => area.setItem(key, value),
  removeItem: async (key: string) => area.removeItem(key),
};

/** For the page's own tab, through its reloads. */
export const tabStorage = openArea(() => window.sessionStorage);
