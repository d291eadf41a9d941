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
import { askForPassword, offerPasswordQuestion } from '../../utils/passwordQuestion';
import { isFoundWrong } from '../../utils/requestError';
import { showSnackbar } from '../../utils/snackbar';
import { unsavedForms } from '../../utils/unsavedForm';
import { GenericModal } from '../modals/GenericModal';
import { PasswordInput } from '../PasswordInput';

/** Logs the cleaner in again right where they are, once the platform has ended the session: what is typed there can be sent then. */
export function PasswordQuestion() {
  const t = useT();
  const email = useAppSelector((state) => state.contractor.email);
  const { mergeHardwareAuthState } = useHardwareAuthContext();
  const [asked, setAsked] = useState<{ answer: (token?: string) => void }>();
  const [password, setPassword] = useState('');
  const [isLoggingIn, setIsLoggingIn] = useState(false);

  const isWorkLeft = useAppSelector(hasUnsavedWork);
  const isAnythingLost = useLostByLogOut();
  // Else the log-in screen does.
  const ask = useEffectEvent(async () =>
    isWorkLeft || isAnythingLost() ? new Promise<string | undefined>((answer) => setAsked({ answer })) : undefined,
  );
  // Android may build the screens anew, as when the cleaner looks the password up in another app: the new ones ask on.
  const giveOn = useEffectEvent(() => asked && Promise.resolve().then(askForPassword).then(asked.answer));
  useEffect(() => {
    const stop = offerPasswordQuestion(() => ask());
    return () => {
      stop();
      giveOn();
    };
  }, []);

  const end = (token?: string) => {
    asked?.answer(token);
    setAsked(undefined);
    setPassword('');
  };
  /** For who only uses codes, or has forgotten the password. */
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
        // It may have changed since the phone's own check has last stood for it.
        mergeHardwareAuthState({ password: accepted });
        end(token);
      } else showSnackbar({ message: t('generalError') });
    } catch (error) {
      // Of anything else the cleaner has already read.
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
