/** A browser does it by itself. */
export { View as TransitionView } from 'react-native';
