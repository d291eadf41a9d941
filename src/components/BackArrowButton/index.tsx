import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { setTestId } from '@brcv/brindlecove-shared-react/testId';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { themeColors } from '../../utils/themeColors';

type BackArrowButtonProps = {
  onPress?: () => void;
  /** Whether to omit the padding that enlarges the touch area in headers. */
  withoutStyles?: boolean;
  testId?: string;
  /** Whether the arrow is white, for dark headers. */
  inverted?: boolean;
  customIconName?: GlyphName;
  customIconSize?: number;
};

export const BackArrowButton = ({
  onPress,
  withoutStyles = false,
  testId = 'button-arrow-back',
  inverted = false,
  customIconName = 'angle-left-regular',
  customIconSize = 28,
}: BackArrowButtonProps) => (
  <TouchableOpacity
    {...setTestId(testId)}
    accessibilityRole="button"
    hitSlop={withoutStyles ? 16 : 4}
    style={!withoutStyles && styles.room}
    onPress={onPress}
  >
    <Icon name={customIconName} size={customIconSize} color={inverted ? '#FFF' : themeColors.main} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ room: { paddingHorizontal: 12, paddingVertical: 8 } });
