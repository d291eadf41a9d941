/** A browser loads the newest version whenever it opens the page. */
export const updates = {
  areOffered: true,
  download: async (): Promise<boolean> => false,
  restart: async (): Promise<void> => window.location.reload(),
};
