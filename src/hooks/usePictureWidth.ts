import { useWindowDimensions } from 'react-native';

/** Returns the window's width. On a tablet or phone held sideways it is less, so that a square picture leaves room for the rest. */
export function usePictureWidth() {
  const { width, height } = useWindowDimensions();
  return Math.min(width, Math.round(height * 0.75));
}
