/** Falls back to memory if the browser can't store a value, because it is full or site data is blocked. */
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
        // Nothing is stored.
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

/** Storage of this browser tab, which outlasts a reload. */
export const tabStorage = openArea(() => window.sessionStorage);
