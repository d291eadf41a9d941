/** In a browser gestures need nothing around them, and the start no code for them. */
export { View as GestureRoot } from 'react-native';
