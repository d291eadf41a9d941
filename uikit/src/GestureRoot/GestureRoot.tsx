/** Required around all components that handle gestures. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
