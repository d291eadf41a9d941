import type { Animated, ViewStyle } from 'react-native';

type Look = (progress: Animated.Value, height: number) => Animated.WithAnimatedObject<ViewStyle>;

const fade: Look = (progress) => ({ opacity: progress });

const slide: Look = (progress, height) => ({
  transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }],
});

/** Grows while it enters from the top, or shrinks while it leaves to the bottom. */
const zoom =
  (end: -1 | 1): Look =>
  (progress, height) => ({
    opacity: progress.interpolate({ inputRange: [0, 0.4, 1], outputRange: [0, 1, 1] }),
    transform: [
      { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [(end * height) / 2, 0] }) },
      { scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0.1, 1] }) },
    ],
  });

/** Styles of a modal's content during its animations. The progress runs from 0 (hidden) to 1 (in place). */
export const animations = {
  slideInUp: slide,
  slideOutDown: slide,
  fadeIn: fade,
  fadeOut: fade,
  zoomInDown: zoom(-1),
  zoomOutDown: zoom(1),
};

export type ModalAnimation = keyof typeof animations;
