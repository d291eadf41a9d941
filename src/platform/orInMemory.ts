type Area = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
};

/**
 * Falls back to memory when the device can't write, e.g. because its storage is full. Logging in and out then still works until the app
 * restarts.
 */
export function orInMemory(area: Area): Area {
  const inMemory = new Map<string, string | null>();
  const change = async (key: string, value: string | null, store: Promise<void>) => {
    try {
      await store;
      // Delete this only after the write, because an earlier write may have failed in the meantime.
      inMemory.delete(key);
    } catch (error) {
      console.warn(`${key} is not stored:`, error);
      inMemory.set(key, value);
    }
  };
  return {
    getItem: async (key) => (inMemory.has(key) ? (inMemory.get(key) ?? null) : area.getItem(key)),
    setItem: (key, value) => change(key, value, area.setItem(key, value)),
    removeItem: (key) => change(key, null, area.removeItem(key)),
  };
}
