import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

type PulseProps = { min: number; max: number; mt?: number; children: ReactNode };

/** Repeatedly scales its content, which is rendered at the size `min`, up to `max`. */
export function Pulse({ min, max, mt = 0, children }: PulseProps) {
  const [scale] = useState(() => new Animated.Value(1));

  useEffect(() => {
    // In a browser, a `FlatList` waits until no interaction is running before it renders more rows.
    const settings = { isInteraction: false, useNativeDriver: Platform.OS !== 'web' };
    const pulse = () =>
      Animated.sequence([
        Animated.timing(scale, { ...settings, toValue: 1, duration: 200 }),
        Animated.spring(scale, { ...settings, toValue: max / min, friction: 2.5 }),
      ]).start();
    const timer = setInterval(pulse, 1500);
    return () => {
      clearInterval(timer);
      scale.stopAnimation();
    };
  }, [scale, min, max]);

  return (
    <View style={[styles.frame, { width: max + 4, height: max + 4, marginTop: mt }]}>
      <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });
