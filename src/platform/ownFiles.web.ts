/** Does nothing, because browsers keep files only as long as the page is open. */
const room = {
  keep: (uri: string): string => uri,
  remove: (_uri: string): void => {},
  removeAllBut: (_isAwaited: (file: { uri: string }) => boolean): void => {},
};

export const ownFiles = { ofJobs: room, ofChat: (_cleaner: number | string) => room, ofForms: (_cleaner: number | string) => room };
