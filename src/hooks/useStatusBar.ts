import { useFocusEffect } from '@react-navigation/native';
import { setStatusBarStyle } from 'expo-status-bar';

/** White signs in the status bar whenever the screen is in front. */
export const useLightStatusBar = () => useFocusEffect(light);

/** Black signs in the status bar whenever the screen is in front. */
export const useDarkStatusBar = () => useFocusEffect(dark);

const light = () => setStatusBarStyle('light');
const dark = () => setStatusBarStyle('dark');
