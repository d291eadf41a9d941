import { BCLink, BCText } from '@brcv/brindlecove-shared-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHardwareAuthContext } from '../../hooks/useHardwareAuthContext';
import { useLostByLogOut } from '../../hooks/useLostByLogOut';
import { useT } from '../../hooks/useT';
import { useAppSelector } from '../../reducers/store';
import { hasUnsavedWork } from '../../reducers/unsavedWork';
import { logInWithPassword, updateTokens } from '../../services/auth';
import { logError } from '../../utils/logError';
import { askForPassword, registerPasswordQuestion } from '../../utils/passwordQuestion';
import { isFoundWrong } from '../../utils/requestError';
import { showSnackbar } from '../../utils/snackbar';
import { unsavedForms } from '../../utils/unsavedForm';
import { GenericModal } from '../modals/GenericModal';
import { PasswordInput } from '../PasswordInput';

/** Lets the cleaner log in again in a dialog after the server has ended the session, so that unsaved work can still be sent. */
export function PasswordQuestion() {
  const t = useT();
  const email = useAppSelector((state) => state.contractor.email);
  const { mergeHardwareAuthState } = useHardwareAuthContext();
  const [asked, setAsked] = useState<{ answer: (token?: string) => void }>();
  const [password, setPassword] = useState('');
  const [isLoggingIn, setIsLoggingIn] = useState(false);

  const isWorkLeft = useAppSelector(hasUnsavedWork);
  const isAnythingLost = useLostByLogOut();
  // If nothing would be lost, the log-in screen opens instead.
  const ask = useEffectEvent(async () =>
    isWorkLeft || isAnythingLost() ? new Promise<string | undefined>((answer) => setAsked({ answer })) : undefined,
  );
  // Android may recreate the screens, e.g. while the cleaner looks up the password in another app. The new screens then ask again.
  const passOn = useEffectEvent(() => asked && Promise.resolve().then(askForPassword).then(asked.answer));
  useEffect(() => {
    const stop = registerPasswordQuestion(() => ask());
    return () => {
      stop();
      passOn();
    };
  }, []);

  const end = (token?: string) => {
    asked?.answer(token);
    setAsked(undefined);
    setPassword('');
  };
  /** For cleaners who log in with one-time codes or have forgotten the password. */
  const leaveForLogIn = () =>
    unsavedForms.leaveForLogIn(() => {
      unsavedForms.letAllGo();
      end();
    });
  const logIn = async () => {
    setIsLoggingIn(true);
    try {
      const { token, password: accepted } = await logInWithPassword(email, password);
      if (token) {
        updateTokens(token).catch(logError);
        // The password may have changed since it was stored for the biometric log-in.
        mergeHardwareAuthState({ password: accepted });
        end(token);
      } else showSnackbar({ message: t('generalError') });
    } catch (error) {
      // Other errors have already been shown.
      if (isFoundWrong(error)) showSnackbar({ message: 'Wrong Credentials', type: 'error' });
    }
    setIsLoggingIn(false);
  };

  const renderDescription = () => (
    <View style={styles.content}>
      <BCText textAlign="center">{email}</BCText>
      <PasswordInput
        label={t('loginScreen.passwordLabel')}
        autoComplete="current-password"
        returnKeyType="go"
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={logIn}
      />
      <BCLink mb="3" onPress={leaveForLogIn}>
        {t('loginScreen.passwordFreeSignIn')}
      </BCLink>
    </View>
  );
  return (
    <GenericModal
      show={asked !== undefined}
      blockBackdropPress
      onBackButtonPress={() => end()}
      loading={isLoggingIn}
      title={t('hardwareAuthentication.reenterPassword')}
      renderDescription={renderDescription}
      buttons={[
        { label: t('cancel'), action: () => end(), textProps: { color: 'gray' } },
        { label: t('loginScreen.signIn'), action: logIn, textProps: { color: 'main' } },
      ]}
    />
  );
}

const styles = StyleSheet.create({ content: { width: '100%', paddingHorizontal: 16 } });
