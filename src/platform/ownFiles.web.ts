/** Does nothing, because browsers keep files only as long as the page is open. */
const folder = {
  keep: (uri: string): string => uri,
  remove: (_uri: string): void => {},
  left: (): string[] => [],
  removeAllBut: (_isNeeded: (file: { uri: string }) => boolean): void => {},
};

export const ownFiles = {
  ofJobs: folder,
  ofReceipts: folder,
  ofChat: (_cleaner: number | string) => folder,
  ofForms: (_cleaner: number | string) => folder,
};
