/*
 * Shows the e-mail and password form and passes valid input to handleLoginSubmit. The login button
 * and the return key in the password field share one submit function, which does nothing while
 * loading and otherwise validates through handleSubmit first. The form state comes from the parent
 * as credentials, so the typed text can outlive this component when the cleaner switches steps.
 */
import { BCButton, BCCard, BCDivider, BCLink } from '@brcv/brindlecove-shared-react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useWatch } from 'react-hook-form';
import { ActivityIndicator, StyleSheet, type TextInput, View } from 'react-native';
import { BiometricLoginSwitch } from '../../../components/BiometricLoginSwitch';
import { FormTextInput } from '../../../components/FormTextInput';
import { VersionNumber } from '../../../components/VersionNumber';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useT } from '../../../hooks/useT';
import { track } from '../../../services/analytics';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { loginScreenTestIds, TRACKING_STATES } from './constants';
import { Step } from './Step';
import type { Credentials } from './useCredentials';

type LoginFormProps = { credentials: Credentials; handleLoginSubmit: (email: string, password: string) => void; loading: boolean };

export function LoginForm({ credentials, handleLoginSubmit, loading }: LoginFormProps) {
  const t = useT();
  const { hardwareAuthState } = useHardwareAuthContext();
  // Lets the return key in the e-mail field move on to the password. That field uses the submit
  // behavior without blur, so the keyboard doesn't close in between.
  const passwordField = useRef<TextInput>(null);
  const { control, handleSubmit, reset } = credentials;
  // Watching the field renders the form again on each change, so the biometric switch gets the
  // current address. The trim below is for the switch only; submit passes on the address that
  // handleSubmit delivers.
  const email = useWatch({ control, name: 'email' });
  // In a browser, the return key also works in a disabled field.
  const submit = () => loading || handleSubmit(({ email, password }) => handleLoginSubmit(email, password))();

  // When the cleaner returns from another screen, keep the typed text but clear the error messages.
  const isFocused = useIsFocused();
  // Runs on the first focus and on each return. Without keepValues, reset would put the default
  // values back and delete the typed text. When the screen loses focus, it does nothing, so the
  // messages stay until the cleaner comes back.
  useEffect(() => {
    if (isFocused) reset(undefined, { keepValues: true });
  }, [isFocused, reset]);

  // This link and the one for account recovery leave the login screen, and coming back from them
  // triggers the effect above.
  const handlePasswordFreeSignIn = () => {
    track(TRACKING_STATES.CLICK_ON_PASSWORD_FREE_SIGNIN);
    navigate('PasswordFreeSignInScreen');
  };
  const handleRecoverAccount = () => navigate('RecoverPasswordScreen');

  return (
    <Step>
      <BCCard px="3" py="2">
        <FormTextInput
          control={control}
          name="email"
          label={t('loginScreen.emailLabel')}
          placeholder={t('loginScreen.emailPlaceholder')}
          {...setTestId(loginScreenTestIds.LOGIN_EMAIL_INPUT)}
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          returnKeyType="next"
          submitBehavior="submit"
          editable={!loading}
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <FormTextInput
          control={control}
          name="password"
          label={t('loginScreen.passwordLabel')}
          placeholder={t('loginScreen.passwordPlaceholder')}
          {...setTestId(loginScreenTestIds.LOGIN_PASSWORD_INPUT)}
          forwardRef={passwordField}
          secureTextEntry
          autoComplete="current-password"
          autoCapitalize="none"
          returnKeyType="go"
          editable={!loading}
          onSubmitEditing={submit}
        />
        {hardwareAuthState.enrolled && <BCDivider light />}
        <BiometricLoginSwitch email={email.trim()} />
        <BCButton {...setTestId(loginScreenTestIds.LOGIN_BUTTON)} fullwidth disabled={loading} my="2" onPress={submit}>
          {loading ? <ActivityIndicator size="small" color={themeColors.white} /> : t('loginScreen.signIn')}
        </BCButton>
        <VersionNumber mb="0" />
      </BCCard>
      <View style={styles.links}>
        <BCLink {...setTestId('login-btn-freesignin')} onPress={handlePasswordFreeSignIn}>
          {t('loginScreen.passwordFreeSignIn')}
        </BCLink>
        <BCLink {...setTestId('login-btn-recover-account')} onPress={handleRecoverAccount}>
          {t('loginScreen.recoverAccount')}
        </BCLink>
      </View>
    </Step>
  );
}

/**
 * The links wrap onto a second line if their translations don't fit beside each other.
 */
const styles = StyleSheet.create({
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 16, marginTop: 16 },
});
