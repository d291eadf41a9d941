import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

/** Expands to the height of its content, even if that grows later. */
export function CollapsibleContainer({ expanded, children }: { expanded: boolean; children: ReactNode }) {
  const [contentHeight, setContentHeight] = useState(0);
  const height = expanded ? contentHeight : 0;
  const unfolding = useAnimatedStyle(() => ({ height: withTiming(height) }), [height]);
  return (
    <Animated.View style={[styles.window, unfolding]}>
      <View
        aria-hidden={!expanded}
        importantForAccessibility={expanded ? 'auto' : 'no-hide-descendants'}
        style={styles.content}
        onLayout={({ nativeEvent }) => nativeEvent.layout.height > 0 && setContentHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ window: { overflow: 'hidden' }, content: { position: 'absolute', width: '100%' } });
