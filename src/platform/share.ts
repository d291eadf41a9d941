import Share from 'react-native-share';

export type SharedFile = { uri: string; name: string };

/**
 * Shares downloaded files with an app that the cleaner selects. Returns whether they selected one. Keep the files, because that app reads
 * them later.
 */
export async function shareFiles(title: string, files: readonly SharedFile[]): Promise<boolean> {
  const { dismissedAction } = await Share.open({ title, urls: files.map(({ uri }) => uri), failOnCancel: false });
  return !dismissedAction;
}
