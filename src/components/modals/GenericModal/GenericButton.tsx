import { BCText } from '@brcv/brindlecove-shared-react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import type { GenericModalButton } from '../../../hooks/useGenericModal';
import { setTestId } from '../../../utils/testIds';

export const GenericButton = ({
  label,
  action,
  textProps,
  testId,
  renderCustomButton,
  style,
}: GenericModalButton & { style?: StyleProp<ViewStyle> }) =>
  renderCustomButton ? (
    renderCustomButton()
  ) : (
    <TouchableOpacity {...setTestId(testId)} accessibilityRole="button" style={[styles.button, style]} onPress={action}>
      <BCText px="2" textAlign="center" {...textProps}>
        {label}
      </BCText>
    </TouchableOpacity>
  );

const styles = StyleSheet.create({ button: { flexGrow: 1, justifyContent: 'center', paddingVertical: 12 } });
