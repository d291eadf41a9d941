import { useFocusEffect } from '@react-navigation/native';
import { setStatusBarStyle } from 'expo-status-bar';

/** White signs in the status bar while the screen is in front; after it come black ones again. */
export const useLightStatusBar = () => useFocusEffect(light);

/** Black signs in the status bar whenever the screen is in front. */
export const useDarkStatusBar = () => useFocusEffect(dark);

const dark = () => setStatusBarStyle('dark');
const light = () => {
  setStatusBarStyle('light');
  return dark;
};
