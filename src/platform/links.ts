import { Linking } from 'react-native';

/** Links into the app, and out of it to the phone's other apps. */
export const links = {
  /** The link that launched the app, if one did. */
  launchLink: (): Promise<string | null> => Linking.getInitialURL(),
  /** Calls back for every link that arrives while the app runs; gives the way to stop. */
  onLink(listener: (url: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  open: async (url: string): Promise<void> => {
    await Linking.openURL(url);
  },
  /** The app's page in the phone's settings. */
  openSettings: (): Promise<void> => Linking.openSettings(),
};
