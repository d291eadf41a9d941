import { useEffect, useEffectEvent } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { FormTextInput } from '../../../components/FormTextInput';
import { useT } from '../../../hooks/useT';
import { track } from '../../../services/analytics';
import { type SignUpEvents, signUpTestIds } from '../../../utils/signUp';
import { setTestId } from '../../../utils/testIds';
import { PasswordField } from './PasswordField';
import type { SignUpValues } from './signUpForm';
import { useEmailCheck } from './useEmailCheck';

type SignUpFieldsProps = {
  form: Pick<UseFormReturn<SignUpValues>, 'control' | 'getValues' | 'setFocus'>;
  events: typeof SignUpEvents;
  editable: boolean;
  isOwnAccount: (email: string) => boolean;
  onFocusPassword: () => void;
};

export function SignUpFields({ form, events, editable, isOwnAccount, onFocusPassword }: SignUpFieldsProps) {
  const t = useT();
  const { control, getValues, setFocus } = form;
  const checkEmail = useEmailCheck({
    readEmail: () => getValues('email'),
    focusEmail: () => setFocus('email'),
    isOwnAccount,
  });
  const check = useEffectEvent(() => void checkEmail());
  // An invitation may have filled in the address, and the message about a failed sign-up doesn't offer to sign in.
  useEffect(() => {
    if (editable) check();
  }, [editable]);
  const leadingTo = (next: keyof SignUpValues) =>
    ({ control, editable, returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => setFocus(next) }) as const;

  return (
    <>
      <FormTextInput
        {...leadingTo('lastName')}
        {...setTestId(signUpTestIds.FIRST_NAME)}
        name="firstName"
        label={t('signUpScreen.firstName')}
        placeholder={t('fieldsPlaceholders.yourFirstName')}
        autoComplete="given-name"
        onPress={() => track(events.ClickFirstName)}
      />
      <FormTextInput
        {...leadingTo('email')}
        {...setTestId(signUpTestIds.LAST_NAME)}
        name="lastName"
        label={t('signUpScreen.lastName')}
        placeholder={t('fieldsPlaceholders.yourLastName')}
        autoComplete="family-name"
        onPress={() => track(events.ClickLastName)}
      />
      <FormTextInput
        {...leadingTo('password')}
        {...setTestId(signUpTestIds.EMAIL)}
        name="email"
        label={t('signUpScreen.email')}
        placeholder={t('fieldsPlaceholders.emailExample')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        onPress={() => track(events.ClickEmail)}
        onBlur={checkEmail}
      />
      <PasswordField
        {...setTestId(signUpTestIds.PASSWORD)}
        control={control}
        editable={editable}
        label={t('signUpScreen.password')}
        autoComplete="new-password"
        returnKeyType="done"
        onPress={() => track(events.ClickPassword)}
        onFocus={onFocusPassword}
      />
    </>
  );
}
