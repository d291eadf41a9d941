/** Browsers don't need a root for gestures. Without it, the start-up code is smaller. */
export { View as GestureRoot } from 'react-native';
