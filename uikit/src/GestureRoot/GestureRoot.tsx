/** Stands around everything that listens to gestures. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
