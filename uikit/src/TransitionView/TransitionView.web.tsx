/** Browsers support transitions without a library. */
export { View as TransitionView } from 'react-native';
