import { BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import { useRef } from 'react';
import { type TextInput, View } from 'react-native';
import { PhoneField } from '../../../components/PhoneField';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { editAccountTestIds as ids } from './testIds';
import type { AccountFormState } from './useAccountForm';

export function ContactInformation({ account: { form, change, errorOf } }: { account: AccountFormState }) {
  const t = useT();
  const phone = useRef<TextInput>(null);
  const [emailError, phoneError] = [errorOf('email'), errorOf('phone')];
  return (
    <View accessible={false}>
      <BCText textStyle="headline1">{t('contactInformationSection.title')}</BCText>
      <BCTextInput
        label={t('signUpScreen.email')}
        placeholder={t('requestOneTimeCode.enterYourEmail')}
        value={form.email}
        onChangeText={(email) => change('email', email)}
        error={emailError}
        errorMessage={emailError && t(emailError)}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => phone.current?.focus()}
        {...setTestId(ids.EMAIL_INPUT)}
      />
      <PhoneField
        forwardRef={phone}
        label={t('phoneNumber')}
        phone={form.phone}
        onChangePhone={(typed) => change('phone', typed)}
        error={Boolean(phoneError)}
        errorMessage={phoneError && t(phoneError)}
        inputTestId={ids.PHONE_INPUT}
      />
    </View>
  );
}
