import { BCErrorMessage, BCSwitch, BCText } from '@brcv/brindlecove-shared-react';
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { CommonPasswordRequirements } from '../../../components/CommonPasswordRequirements';
import { PasswordInput } from '../../../components/PasswordInput';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { editAccountTestIds as ids } from './testIds';
import type { AccountFormState } from './useAccountForm';

/** Fields for a new password and for biometric log-in. Both only apply when the account is saved. */
export function Passwords({ account: { form, change, errorOf } }: { account: AccountFormState }) {
  const t = useT();
  const text = (key: string) => t(`changePasswordSection.${key}`);
  const newPassword = useRef<TextInput>(null);
  const error = errorOf('password');
  return (
    <View accessible={false}>
      <BCText textStyle="headline1">{text('title')}</BCText>
      <PasswordInput
        label={text('old')}
        value={form.password}
        onChangeText={(password) => change('password', password)}
        error={error}
        autoComplete="current-password"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => newPassword.current?.focus()}
        {...setTestId(ids.OLD_PASSWORD_INPUT)}
      />
      <BCErrorMessage show={Boolean(error)} message={error && t(error)} />
      <PasswordInput
        forwardRef={newPassword}
        label={text('new')}
        value={form.newPassword}
        onChangeText={(password) => change('newPassword', password)}
        autoComplete="new-password"
        returnKeyType="go"
        {...setTestId(ids.NEW_PASSWORD_INPUT)}
      />
      <CommonPasswordRequirements password={form.newPassword} passwordFieldTouched={form.newPassword !== ''} />
      <View style={styles.row}>
        <BCText style={styles.label}>{text('biometric')}</BCText>
        <BCSwitch
          testID={ids.BIOMETRIC_AUTHENTICATION_CHECKBOX}
          value={form.biometricAuthentication}
          onValueChange={(isOn) => change('biometricAuthentication', isOn)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 16 },
  label: { flex: 1 },
});
