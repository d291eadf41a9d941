import { File, Paths } from 'expo-file-system';

/** Files that the app fetches. They lie where other apps may be shown them, and where the phone makes room when it needs some. */
export const downloads = {
  /** Gives the address of the file on the device. One of the same name gives way. */
  fetch: async (url: string, name: string): Promise<string> =>
    (await File.downloadFileAsync(url, new File(Paths.cache, name), { idempotent: true })).uri,
  /** Nothing when the file is gone already. */
  remove(uri: string): void {
    const file = new File(uri);
    if (file.exists) file.delete();
  },
};
