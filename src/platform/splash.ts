import * as SplashScreen from 'expo-splash-screen';

/** The picture that covers the app while it starts. */
export const splash = {
  /** Keeps it until `hide`; called before the first render. */
  keep(): void {
    SplashScreen.preventAutoHideAsync().catch(() => {});
  },
  hide: (): void => SplashScreen.hide(),
};
