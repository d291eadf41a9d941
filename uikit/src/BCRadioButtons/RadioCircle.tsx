import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from '../theme';

type RadioCircleProps = Pick<ViewProps, 'style'> & { selected: boolean; disabled?: boolean; error?: boolean; dotColor?: string };

/** The mark of a radio button, for rows that bring their own layout. */
export function RadioCircle({ selected, disabled = false, error = false, dotColor, style }: RadioCircleProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.circle, { borderColor: error ? colors.error : colors.gray }, style]}>
      {selected && <View style={[styles.dot, { backgroundColor: dotColor ?? (disabled ? colors.gray : colors.main) }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { width: 20, height: 20, borderRadius: 10, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 12, height: 12, borderRadius: 10 },
});
