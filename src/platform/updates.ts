import * as Updates from 'expo-updates';

/** Updates of the app's JavaScript, which don't go through the store. */
export const updates = {
  /** False in development, and in builds without an update service. */
  areOffered: Updates.isEnabled,
  /** Downloads a newer version if there is one. Returns whether it is ready. */
  async download(): Promise<boolean> {
    const { isAvailable } = await Updates.checkForUpdateAsync();
    if (isAvailable) await Updates.fetchUpdateAsync();
    return isAvailable;
  },
  /** Restarts the app with the downloaded version. */
  restart: (): Promise<void> => Updates.reloadAsync(),
  /** Only a browser needs this: the server may have replaced scripts that it hasn't loaded yet. */
  restartOnce: (): boolean => false,
};
