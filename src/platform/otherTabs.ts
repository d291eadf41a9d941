/** Does nothing, because Android has no browser tabs. */
export const otherTabs = {
  tellLogOut: (): void => {},
  onLogOut:
    (_listener: () => void): (() => void) =>
    () => {},
};
