import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

type TextButtonProps = {
  label: string;
  testId: string;
  /** Whether the label is the camera's current setting. */
  isActive?: boolean;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export const TextButton = ({ label, testId, isActive = false, disabled, onPress, style }: TextButtonProps) => (
  <TouchableOpacity
    {...setTestId(testId)}
    accessibilityRole="button"
    disabled={disabled}
    hitSlop={{ top: 8, bottom: 8 }}
    style={[styles.button, style]}
    onPress={onPress}
  >
    <Text style={[styles.label, isActive && styles.active]}>{label}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { paddingVertical: 6, paddingHorizontal: 14 },
  label: { color: themeColors.white, fontFamily: 'Lato-Regular', fontSize: 16 },
  active: { color: themeColors.yellow },
});
