/** In milliseconds. Another reload this soon would change nothing. */
const AGAIN = 5 * 60_000;

/** Browsers load the newest version whenever they open the page. */
export const updates = {
  /** A reload always gets the newest version. */
  areOffered: true,
  download: async (): Promise<boolean> => false,
  restart: async (): Promise<void> => window.location.reload(),
  /** Call this if only a newer version can help. Reloads the page, but not twice in a row. Returns whether it reloads. */
  restartOnce(): boolean {
    // `window.name` survives the reload even if the browser blocks all storage.
    if (Date.now() - Number(window.name) < AGAIN) return false;
    window.name = String(Date.now());
    window.location.reload();
    return true;
  },
};
