import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { BCText, type BCTextProps } from '../BCText';
import { type HapticStrength, haptic } from '../haptics';
import { type ColorName, namedColor } from '../style';
import { useTheme } from '../theme';

export type BCLinkProps = Omit<BCTextProps, 'onPress' | 'disabled' | 'color'> & {
  color?: ColorName;
  /** Label of the link. If it is empty, `children` are shown instead. */
  text?: string;
  disabled?: boolean;
  fullwidth?: boolean;
  haptic?: boolean | HapticStrength;
  onPress?: TouchableOpacityProps['onPress'];
};

export function BCLink({
  text,
  children,
  color = 'main',
  disabled = false,
  fullwidth = false,
  haptic: strength,
  onPress,
  style,
  ...props
}: BCLinkProps) {
  const theme = useTheme();
  return (
    <TouchableOpacity
      accessibilityRole="link"
      disabled={disabled}
      hitSlop={12}
      onPress={onPress}
      onPressIn={onPress && (() => haptic(strength))}
    >
      <BCText
        {...props}
        color={disabled ? disabledColor : namedColor(theme, color) ? color : 'main'}
        style={[fullwidth && styles.fullwidth, style]}
      >
        {text || children}
      </BCText>
    </TouchableOpacity>
  );
}

const disabledColor = '#808080';

const styles = StyleSheet.create({ fullwidth: { width: '100%' } });
