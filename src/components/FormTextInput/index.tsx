import { BCTextInput, type BCTextInputProps } from '@brcv/brindlecove-shared-react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { useT } from '../../hooks/useT';

type FormTextInputProps<Values extends FieldValues> = Omit<BCTextInputProps, 'value' | 'error' | 'errorMessage' | 'onChangeText'> & {
  control: Control<Values>;
  name: FieldPath<Values>;
};

/** Text input for a field of a form. The validation messages of the form are translation keys. */
export function FormTextInput<Values extends FieldValues>({ control, name, onBlur, ...props }: FormTextInputProps<Values>) {
  const t = useT();
  const { field, fieldState } = useController({ control, name });
  const message = fieldState.error?.message;
  return (
    <BCTextInput
      forwardRef={field.ref}
      {...props}
      value={field.value}
      error={fieldState.error}
      errorMessage={message && t(message)}
      onChangeText={field.onChange}
      onBlur={(event) => {
        field.onBlur();
        onBlur?.(event);
      }}
    />
  );
}
