import { BCContainerWithDefaultProps as BCContainer, type BCContainerProps } from '../BCContainer';
import { BCText, type BCTextProps } from '../BCText';

export type BCErrorMessageProps = BCContainerProps & {
  show?: boolean;
  message?: string;
  textProps?: BCTextProps;
  addPaddingOnTop?: boolean;
};

export function BCErrorMessage({ show, message, textProps, addPaddingOnTop, ...props }: BCErrorMessageProps) {
  if (!show || !message) return null;
  return (
    <BCContainer accessibilityLiveRegion="polite" bg="transparent" mt={-6} p={0} pt={addPaddingOnTop ? 2 : 0} {...props}>
      <BCText textStyle="body2" color="error" {...textProps}>
        {message}
      </BCText>
    </BCContainer>
  );
}
