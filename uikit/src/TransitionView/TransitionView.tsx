import Animated from 'react-native-reanimated';

/** A view whose styles change smoothly, by `transitionProperty`, `transitionDuration` and the like. */
export const TransitionView = Animated.View;
