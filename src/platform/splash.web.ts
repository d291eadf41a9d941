/** The page contains a cover that looks like Android's splash screen. */
export const splash = {
  keep(): void {},
  hide(): void {
    document.getElementById('splash')?.remove();
  },
};
