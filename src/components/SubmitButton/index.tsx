import { BCButton, type BCButtonProps } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator } from 'react-native';
import { useSending } from '../../hooks/useSending';
import { logError } from '../../utils/logError';
import { themeColors } from '../../utils/themeColors';

type SubmitButtonProps = Omit<BCButtonProps, 'onPress'> & {
  /** Further presses are ignored until the promise settles. */
  onPress: () => Promise<unknown>;
};

/** Button that shows a spinner while it sends something. If a request fails, the app-wide error message appears. */
export function SubmitButton({ onPress, children, ...props }: SubmitButtonProps) {
  const [isSubmitting, whileSubmitting] = useSending();
  return (
    <BCButton {...(props as BCButtonProps)} aria-busy={isSubmitting} onPress={() => whileSubmitting(onPress).catch(logError)}>
      {isSubmitting ? <ActivityIndicator size="small" color={props.outlined ? themeColors.main : themeColors.white} /> : children}
    </BCButton>
  );
}
