type Area = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
};

/** What a phone without room doesn't store or remove is changed as long as the app runs: nobody is kept out of it for that, or in it. */
export function orInMemory(area: Area): Area {
  const inMemory = new Map<string, string | null>();
  const change = async (key: string, value: string | null, store: Promise<void>) => {
    try {
      await store;
      // Only now: an earlier change may have failed meanwhile.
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
