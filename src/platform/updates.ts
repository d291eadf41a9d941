import * as Updates from 'expo-updates';

/** New versions of the app's script, which reach an installed build without the store. */
export const updates = {
  /** Not inside a development host, nor in a build that names no update service. */
  areOffered: Updates.isEnabled,
  /** Looks for a newer version and downloads it; gives whether one is ready. */
  async download(): Promise<boolean> {
    const { isAvailable } = await Updates.checkForUpdateAsync();
    if (isAvailable) await Updates.fetchUpdateAsync();
    return isAvailable;
  },
  /** Starts the app again, on the version that was downloaded. */
  restart: (): Promise<void> => Updates.reloadAsync(),
  /** Only a browser can lose what the server has replaced. */
  restartOnce: (): boolean => false,
};
