import { Networking } from 'react-native';

declare module 'react-native' {
  /** Missing in React Native's types. */
  export const Networking: { clearCookies: (done: (wereThereAny: boolean) => void) => void };
}

/** Clears the cookies of the app's requests and of the web pages inside it. Doesn't wait, because some phones never call back. */
export const clearCookies = (): void => Networking.clearCookies(() => {});
