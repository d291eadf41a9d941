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

const promised = (area: ReturnType<typeof openArea>) => ({
  getItem: async (key: string) => area.getItem(key),
  setItem: async (key: string, value: string) => area.setItem(key, value),
  removeItem: async (key: string) => area.removeItem(key),
});

export const storage = promised(openArea(() => window.localStorage));

/** For the page's own tab, through its reloads. */
export const tabStorage = openArea(() => window.sessionStorage);

export const pageStorage = promised(tabStorage);
