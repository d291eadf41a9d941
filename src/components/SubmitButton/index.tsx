import { BCButton, type BCButtonProps } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator } from 'react-native';

type SubmitButtonProps = BCButtonProps & {
  /** What the last press has started is under way: another press does nothing. */
  isSubmitting: boolean;
};

export const SubmitButton = ({ isSubmitting, onPress, children, ...props }: SubmitButtonProps) => (
  <BCButton {...props} aria-busy={isSubmitting} onPress={isSubmitting ? undefined : onPress}>
    {isSubmitting ? <ActivityIndicator size="small" color="white" /> : children}
  </BCButton>
);
