import { BCButton, type BCButtonProps } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator } from 'react-native';
import { useT } from '../../hooks/useT';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';

type BottomButtonNextProps = {
  onButtonPress?: () => void;
  title?: string;
  /** Whether to disable the button and replace its title with a spinner. */
  isSubmitting?: boolean;
  disabled?: boolean;
  variant?: BCButtonProps['variant'];
  testId?: string;
};

export function BottomButtonNext({ onButtonPress, title, isSubmitting = false, disabled = false, variant, testId }: BottomButtonNextProps) {
  const t = useT();
  return (
    <BCButton fullwidth variant={variant} disabled={disabled || isSubmitting} onPress={onButtonPress} {...setTestId(testId)}>
      {isSubmitting ? <ActivityIndicator size="small" color={themeColors.white} /> : (title ?? t('next'))}
    </BCButton>
  );
}
