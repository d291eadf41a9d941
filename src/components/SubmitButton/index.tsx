import { BCButton, type BCButtonProps } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator } from 'react-native';
import { useSending } from '../../hooks/useSending';
import { logError } from '../../utils/logError';
import { themeColors } from '../../utils/themeColors';

type SubmitButtonProps = Omit<BCButtonProps, 'onPress'> & {
  /** Another press does nothing until the promise settles. */
  onPress: () => Promise<unknown>;
};

/** Sends something, once for each time that it is wanted. The app-wide message tells of a request that fails. */
export function SubmitButton({ onPress, children, ...props }: SubmitButtonProps) {
  const [isSubmitting, whileSubmitting] = useSending();
  return (
    <BCButton {...(props as BCButtonProps)} aria-busy={isSubmitting} onPress={() => whileSubmitting(onPress).catch(logError)}>
      {isSubmitting ? <ActivityIndicator size="small" color={props.outlined ? themeColors.main : themeColors.white} /> : children}
    </BCButton>
  );
}
