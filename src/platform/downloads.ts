import { File, Paths } from 'expo-file-system';

/** Downloads files to the cache, from where they can be shared with other apps. Android deletes them when it needs space. */
export const downloads = {
  /** Returns the URI of the local file. Replaces a file with the same name. */
  fetch: async (url: string, name: string): Promise<string> =>
    (await File.downloadFileAsync(url, new File(Paths.cache, name), { idempotent: true })).uri,
  remove(uri: string): void {
    const file = new File(uri);
    if (file.exists) file.delete();
  },
};
