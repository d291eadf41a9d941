/** A browser's files lie in the page, and end with it. */
export const ownFiles = {
  keep: (uri: string): string => uri,
  remove: (_uri: string): void => {},
  removeAllBut: (_isAwaited: (file: { uri: string }) => boolean): void => {},
};
