import type { ComponentProps } from 'react';
import { type Control, useController } from 'react-hook-form';
import { CommonPasswordRequirements } from '../../../components/CommonPasswordRequirements';
import { PasswordInput } from '../../../components/PasswordInput';
import type { SignUpValues } from './signUpForm';

type PasswordFieldProps = ComponentProps<typeof PasswordInput> & { control: Control<SignUpValues> };

export function PasswordField({ control, ...props }: PasswordFieldProps) {
  const { field, fieldState } = useController({ control, name: 'password' });
  return (
    <>
      <PasswordInput
        {...props}
        forwardRef={field.ref}
        value={field.value}
        error={fieldState.error}
        onChangeText={field.onChange}
        onBlur={field.onBlur}
      />
      <CommonPasswordRequirements password={field.value.trim()} passwordFieldTouched={fieldState.isDirty || fieldState.isTouched} />
    </>
  );
}
