import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';

export type SwingProps = { scale: number; children: ReactNode };

/** Scales its content up every 1.5 seconds, like a spring. Rests while another screen covers it, to save battery. */
export function Swing({ scale, children }: SwingProps) {
  const isFocused = useIsFocused();
  const [current] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (!isFocused) return;
    const pulse = () =>
      Animated.sequence([
        Animated.timing(current, { toValue: 1, duration: 200, useNativeDriver: true }),
        Animated.spring(current, { toValue: scale, friction: 2.5, useNativeDriver: true }),
      ]).start();
    const timer = setInterval(pulse, 1500);
    return () => {
      clearInterval(timer);
      current.stopAnimation();
    };
  }, [isFocused, current, scale]);

  return <Animated.View style={{ transform: [{ scale: current }] }}>{children}</Animated.View>;
}
