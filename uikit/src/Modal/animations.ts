import type { Animated } from 'react-native';

type Look = { opacity?: Animated.AnimatedInterpolation<number>; transform?: object[] };

/** How a modal's content looks on its way in or out: `progress` runs from 0, hidden, to 1, in place. */
const looks = {
  none: () => ({}),
  fade: (progress) => ({ opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 1] }) }),
  slideUp: (progress, height) => ({ transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }] }),
  zoomDown: (progress, height) => ({
    opacity: progress.interpolate({ inputRange: [0, 0.4, 1], outputRange: [0, 1, 1] }),
    transform: [
      { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [-height / 2, 0] }) },
      { scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0.1, 1] }) },
    ],
  }),
} satisfies Record<string, (progress: Animated.Value, height: number) => Look>;

const names = {
  slideInUp: looks.slideUp,
  slideOutDown: looks.slideUp,
  fadeIn: looks.fade,
  fadeOut: looks.fade,
  zoomInDown: looks.zoomDown,
  none: looks.none,
};

export type ModalAnimation = keyof typeof names;

export const animatedLook = (animation: ModalAnimation, progress: Animated.Value, height: number): Look =>
  names[animation](progress, height);
