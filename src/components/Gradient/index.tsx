import { useId } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

const directions = {
  right: { x1: 0, y1: 0, x2: 1, y2: 0 },
  down: { x1: 0, y1: 0, x2: 0, y2: 1 },
  upRight: { x1: 0, y1: 1, x2: 1, y2: 0 },
};

type GradientProps = ViewProps & { colors: readonly string[]; direction: keyof typeof directions };

export function Gradient({ colors, direction, style, children, ...props }: GradientProps) {
  const id = useId();
  return (
    <View {...props} style={[styles.clipped, style]}>
      {/* Also covers the padding. With `100%` for an absolute element, Android would leave it out. */}
      <View style={StyleSheet.absoluteFill}>
        <Svg width="100%" height="100%">
          <Defs>
            <LinearGradient id={id} {...directions[direction]}>
              {colors.map((color, i) => {
                const offset = i / Math.max(colors.length - 1, 1);
                return <Stop key={offset} offset={offset} stopColor={color} />;
              })}
            </LinearGradient>
          </Defs>
          <Rect width="100%" height="100%" fill={`url(#${id})`} />
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
