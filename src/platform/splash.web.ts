/** The page itself comes with a cover that looks like the phone's splash screen. */
export const splash = {
  keep(): void {},
  hide(): void {
    document.getElementById('splash')?.remove();
  },
};
