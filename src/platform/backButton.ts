import { BackHandler } from 'react-native';

/** The phone's back button. */
export const backButton = {
  /** The newest listener is asked first; one that gives true has gone back itself. Gives the way to stop. */
  onPress(listener: () => boolean): () => void {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
};
