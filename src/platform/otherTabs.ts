/** A phone shows the app once. */
export const otherTabs = {
  tellLogOut: (): void => {},
  onLogOut:
    (_listener: () => void): (() => void) =>
    () => {},
};
