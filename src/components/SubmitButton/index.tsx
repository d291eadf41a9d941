import { BCButton, type BCButtonProps } from '@brcv/brindlecove-shared-react';
import { useRef, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { logError } from '../../utils/logError';
import { themeColors } from '../../utils/themeColors';

type SubmitButtonProps = Omit<BCButtonProps, 'onPress'> & {
  /** Another press does nothing until the promise settles. */
  onPress: () => Promise<unknown>;
};

/** Sends something, once for each time that it is wanted. The app-wide message tells of a request that fails. */
export function SubmitButton({ onPress, children, ...props }: SubmitButtonProps) {
  const [isSubmitting, setIsSubmitting] = useState(false);
  // The second tap of two quick ones comes before the spinner is drawn.
  const isUnderWay = useRef(false);

  const submit = async () => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsSubmitting(true);
    await onPress().catch(logError);
    isUnderWay.current = false;
    setIsSubmitting(false);
  };
  return (
    <BCButton {...(props as BCButtonProps)} aria-busy={isSubmitting} onPress={submit}>
      {isSubmitting ? <ActivityIndicator size="small" color={props.outlined ? themeColors.main : themeColors.white} /> : children}
    </BCButton>
  );
}
