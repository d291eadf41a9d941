import { Linking } from 'react-native';

let launched: Promise<string | null> | undefined;

/** The phone takes each later link for the one that launched the app. */
const readLaunchLink = () => {
  launched ??= Linking.getInitialURL();
  return launched;
};

/** Links into the app, and out of it to the phone's other apps. */
export const links = {
  /** The link that launched the app, if one did. */
  launchLink: readLaunchLink,
  forgetLaunchLink(): void {
    launched = undefined;
  },
  /** Calls back for every link that arrives while the app runs; gives the way to stop. */
  onLink(listener: (url: string) => void): () => void {
    readLaunchLink().catch(() => {});
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  /** Whether another app may open by itself, some time after the cleaner's last press. */
  mayOpenLater: (): boolean => true,
  open: async (url: string): Promise<void> => {
    await Linking.openURL(url);
  },
  /** Opens another app at one of its places, or its page in the store where the phone doesn't have it. */
  openApp: async (link: string, storePage: string): Promise<void> => {
    await Linking.openURL(link).catch(() => Linking.openURL(storePage));
  },
  /** Whether the app can open its settings. */
  hasSettings: true as boolean,
  /** The app's page in the phone's settings. */
  openSettings: (): Promise<void> => Linking.openSettings(),
};
