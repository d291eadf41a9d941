/** In milliseconds: another load so soon after the last one would find the same. */
const AGAIN = 5 * 60_000;

/** A browser loads the newest version whenever it opens the page. */
export const updates = {
  areOffered: true,
  download: async (): Promise<boolean> => false,
  restart: async (): Promise<void> => window.location.reload(),
  /** For what only a newer page can do: loads it, but not twice in a row. Gives whether it does. */
  restartOnce(): boolean {
    // The window keeps its name, also in a browser that keeps nothing else.
    if (Date.now() - Number(window.name) < AGAIN) return false;
    window.name = String(Date.now());
    window.location.reload();
    return true;
  },
};
