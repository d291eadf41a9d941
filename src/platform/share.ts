import Share from 'react-native-share';

export type SharedFile = { uri: string; name: string };

/** Hands downloaded files to another app of the cleaner's choice; gives whether there was one. It reads them later: they must stay. */
export async function shareFiles(title: string, files: readonly SharedFile[]): Promise<boolean> {
  const { dismissedAction } = await Share.open({ title, urls: files.map(({ uri }) => uri), failOnCancel: false });
  return !dismissedAction;
}
