import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';

type RoundButtonProps = { icon: GlyphName; testId: string; style?: StyleProp<ViewStyle>; onPress: () => void };

/** Button that is visible on top of any picture. */
export const RoundButton = ({ icon, testId, style, onPress }: RoundButtonProps) => (
  <TouchableOpacity {...setTestId(testId)} accessibilityRole="button" style={[styles.round, style]} onPress={onPress}>
    <Icon name={icon} size={20} color={themeColors.white} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  round: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: themeColors.blackTransparent,
  },
});
