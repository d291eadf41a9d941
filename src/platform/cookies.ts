import { Networking } from 'react-native';

declare module 'react-native' {
  /** Its types leave it out. */
  export const Networking: { clearCookies: (done: (wereThereAny: boolean) => void) => void };
}

/** With these web sites know their visitors again. The pages inside the app and its own requests share them. Not every phone answers. */
export const clearCookies = (): void => Networking.clearCookies(() => {});
