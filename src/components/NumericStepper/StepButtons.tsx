import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Pressable, StyleSheet } from 'react-native';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';

type StepButtonProps = {
  onPress: () => void;
  testId: string;
  highlightError?: boolean;
  hasMinMaxValue?: { isMinimal?: boolean } | null;
  disabled?: boolean;
  /** Whether the button looks disabled. A press still reaches the stepper. */
  isAtLimit?: boolean;
};

export const PlusButton = (props: StepButtonProps) => <StepButton {...props} name="plus" />;

export const MinusButton = (props: StepButtonProps) => <StepButton {...props} name="minus" />;

function StepButton({
  name,
  onPress,
  testId,
  highlightError,
  hasMinMaxValue,
  disabled,
  isAtLimit,
}: StepButtonProps & { name: 'plus' | 'minus' }) {
  const size = hasMinMaxValue?.isMinimal ? 30 : 40;
  const backgroundColor = handleColorButton({ highlightError, disabled: disabled || isAtLimit });
  return (
    <Pressable
      role="button"
      hitSlop={4}
      disabled={disabled}
      onPress={onPress}
      {...setTestId(testId)}
      style={[styles.button, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}
    >
      <Icon name={name} size={size / 2} color={themeColors.white} />
    </Pressable>
  );
}

function handleColorButton({ highlightError, disabled }: { highlightError?: boolean; disabled?: boolean }) {
  if (highlightError) return themeColors.redMain;
  return disabled ? themeColors.lightGreySecondary : themeColors.main;
}

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center' } });
