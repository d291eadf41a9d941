import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { componentTestIds, setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';

export const ReloadButton = ({ style, ...props }: TouchableOpacityProps) => (
  <TouchableOpacity accessibilityRole="button" {...setTestId(componentTestIds.RELOAD_BUTTON)} {...props} style={[styles.button, style]}>
    <Icon name="arrow-rotate-right" size={20} color={themeColors.main} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } });
