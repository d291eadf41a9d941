import { useFocusEffect } from '@react-navigation/native';
import { setStatusBarStyle } from 'expo-status-bar';

/** White signs in the status bar while the screen is in front; after it come black ones again. */
export const useLightStatusBar = () => useFocusEffect(light);

/** Black signs in the status bar whenever the screen is in front. */
export const useDarkStatusBar = () => useFocusEffect(dark);

/**
 * How many of them are in front. For a moment it is two when one opens over another: the new one is in front before the other has gone,
 * which then must not turn the signs black.
 */
let lightScreens = 0;

const dark = () => setStatusBarStyle('dark');
const light = () => {
  lightScreens += 1;
  setStatusBarStyle('light');
  return () => {
    lightScreens -= 1;
    if (lightScreens === 0) dark();
  };
};
