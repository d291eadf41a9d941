/*
 * Draws a square chevron button that sits on the left or right edge of its parent, at about half
 * the height.
 */
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Pressable, StyleSheet } from 'react-native';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';

/**
 * `direction` serves both as the style key for the edge offset and as the end of the icon name, so
 * its values must stay valid for both: `left` gives `{ left: 4 }` and `chevron-left`.
 */
type ArrowButtonProps = { direction: 'left' | 'right'; disabled: boolean; onPress: () => void; testId: string };

export const ArrowButton = ({ direction, disabled, onPress, testId }: ArrowButtonProps) => (
  <Pressable
    role="button"
    disabled={disabled}
    hitSlop={4}
    style={[styles.button, { [direction]: 4 }, disabled && styles.disabled]}
    onPress={onPress}
    {...setTestId(testId)}
  >
    <Icon name={`chevron-${direction}`} size={16} color={disabled ? themeColors.darkGray : themeColors.white} />
  </Pressable>
);

/**
 * The button is positioned absolutely, so it takes no room in the layout and its parent must have
 * the full height of the step.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: '50%',
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: themeColors.main,
  },
  disabled: { borderWidth: 1, borderColor: themeColors.darkGray, backgroundColor: themeColors.grey },
});
