import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from '../theme';

type RadioCircleProps = Pick<ViewProps, 'style'> & {
  selected: boolean;
  disabled?: boolean;
  error?: boolean;
  dotColor?: string;
  size?: number;
};

/** Circle of a radio button, for rows with their own layout. */
export function RadioCircle({ selected, disabled = false, error = false, dotColor, size = 20, style }: RadioCircleProps) {
  const { colors } = useTheme();
  const circle = { width: size, height: size, borderColor: error ? colors.error : colors.gray };
  const dot = { width: size * 0.6, height: size * 0.6, backgroundColor: dotColor ?? (disabled ? colors.gray : colors.main) };
  return <View style={[styles.circle, circle, style]}>{selected && <View style={[styles.dot, dot]} />}</View>;
}

const styles = StyleSheet.create({
  circle: { borderRadius: 1000, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  dot: { borderRadius: 1000 },
});
