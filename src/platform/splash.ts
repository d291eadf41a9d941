import * as SplashScreen from 'expo-splash-screen';

export const splash = {
  /** Keeps the splash screen until `hide` is called. Call this before the first render. */
  keep(): void {
    SplashScreen.preventAutoHideAsync().catch(() => {});
  },
  hide: (): void => SplashScreen.hide(),
};
