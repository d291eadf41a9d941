import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { BCText, type BCTextProps } from '../BCText';
import { type HapticStrength, haptic } from '../haptics';
import { type ColorName, createResolver, namedColor } from '../style';
import { useTheme } from '../theme';

export type BCLinkProps = Omit<BCTextProps, 'onPress' | 'disabled' | 'color'> & {
  color?: ColorName;
  /** Label of the link. If it is empty, `children` are shown instead. */
  text?: string;
  disabled?: boolean;
  /** For the rows of a list. They need padding, because touches beside them don't count. */
  fullwidth?: boolean;
  haptic?: boolean | HapticStrength;
  onPress?: TouchableOpacityProps['onPress'];
};

const resolve = createResolver('spacing');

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
  // On the text, a margin would take touches.
  const spacing = resolve<BCTextProps>(theme, props);
  return (
    <TouchableOpacity
      accessibilityRole="link"
      disabled={disabled}
      hitSlop={fullwidth ? undefined : 8}
      style={spacing.style}
      onPress={onPress}
      onPressIn={onPress && (() => haptic(strength))}
    >
      <BCText
        {...spacing.rest}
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
