import { BackHandler } from 'react-native';

export const backButton = {
  /** Calls the newest listener first. If it returns true, the others aren't called. Returns a function that unsubscribes. */
  onPress(listener: () => boolean): () => void {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
};
