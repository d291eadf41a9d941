import Animated from 'react-native-reanimated';

/** View with animated style changes, see `transitionProperty` and `transitionDuration`. */
export const TransitionView = Animated.View;
