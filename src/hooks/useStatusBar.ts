import { useFocusEffect } from '@react-navigation/native';
import { setStatusBarStyle } from 'expo-status-bar';

/** Shows white status bar icons while the screen is focused. */
export const useLightStatusBar = () => useFocusEffect(light);

/** Shows black status bar icons whenever the screen gets the focus. */
export const useDarkStatusBar = () => useFocusEffect(dark);

/**
 * Number of focused screens with white icons. There are two for a moment when one opens above another: the new screen gets the focus before
 * the other one loses it, which must not turn the icons black.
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
