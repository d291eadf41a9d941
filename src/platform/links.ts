import { Linking } from 'react-native';

let launched: Promise<string | null> | undefined;

/** Reads the link only once, because Android replaces it with each later one. */
const readLaunchLink = () => {
  launched ??= Linking.getInitialURL();
  return launched;
};

/** Links that open the app, and links to other apps. */
export const links = {
  launchLink: readLaunchLink,
  forgetLaunchLink(): void {
    launched = undefined;
  },
  /** Subscribes to links that arrive while the app is running. Returns a function that unsubscribes. */
  onLink(listener: (url: string) => void): () => void {
    readLaunchLink().catch(() => {});
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  open: async (url: string): Promise<void> => {
    await Linking.openURL(url);
  },
  /** Opens a link in another app, or that app's page in the store if it isn't installed. */
  openApp: async (link: string, storePage: string): Promise<void> => {
    await Linking.openURL(link).catch(() => Linking.openURL(storePage));
  },
  /** Whether `openSettings` is supported. */
  hasSettings: true as boolean,
  /** Opens the app's page in the system settings. */
  openSettings: (): Promise<void> => Linking.openSettings(),
};
