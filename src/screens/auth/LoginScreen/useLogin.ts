import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { LayoutAnimation, Platform } from 'react-native';
import { useAdminSession } from '../../../hooks/useAdminSession';
import { useBackHandler } from '../../../hooks/useBackHandler';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { logInWithPassword, updateTokens } from '../../../services/auth';
import { HardwareAuthHelper } from '../../../utils/hardwareAuth';
import { getLocaleId } from '../../../utils/locale';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { isFoundWrong, readRequestError } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';
import { currentLocale } from '../../../utils/translation';
import { getInitialLoginState, getInitialSignInState, type LoginStates } from './loginStates';

/** Errors of the biometric log-in after which the cleaner has to type the password. */
const errorsThatNeedPassword = ['user_fallback', 'authentication_failed', 'lockout', 'unable_to_process', 'not_enrolled', 'not_available'];

/** Manages the steps of the login screen, and the log-in by password or biometrics. */
export function useLogin() {
  const t = useT();
  const navigation = useNavigation();
  const { hardwareAuthState } = useHardwareAuthContext();
  const { adminSession } = useAdminSession().authState;
  const [{ steps, hasReturned }, setPath] = useState(() => ({ steps: [getInitialLoginState(hardwareAuthState)], hasReturned: false }));
  const [signInState, setSignInState] = useState(() => getInitialSignInState(hardwareAuthState));
  const [loading, whileLoggingIn] = useSending();
  const [selectedLocaleDidChange, setSelectedLocaleDidChange] = useState(false);

  const showLast = (path: LoginStates[], isReturn = false) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setPath({ steps: path, hasReturned: isReturn });
  };
  const setLoginState = (state: LoginStates) => showLast([...steps.filter((step) => step !== state), state]);
  useBackHandler(() => showLast(steps.slice(0, -1), true), steps.length > 1);

  const switchToRegularLoginMode = () => {
    setLoginState('SIGN_IN');
    setSignInState('FORM');
  };

  const logIn = async (username: string, typedPassword: string) => {
    try {
      const { token, password } = await logInWithPassword(username, typedPassword, adminSession);
      if (!token) return showSnackbar({ message: t('generalError') });
      // Don't interrupt a password recovery or sign-up that the cleaner has opened since.
      if (!navigation.isFocused()) return;
      // An administrator's phone must not be able to log in to the cleaner's account by itself.
      if (!adminSession) updateTokens(token).catch(logError);
      const localeId = selectedLocaleDidChange && !adminSession ? getLocaleId(currentLocale()) : null;
      // Leave the password out in a browser. It isn't stored there, and a screen's parameters may outlast the log-out.
      navigate('AuthLoader', { accessToken: `Bearer ${token}`, localeId, ...(Platform.OS !== 'web' && { password }) });
    } catch (error) {
      if (!readRequestError(error)) throw error;
      // The cleaner has already seen a message about a lost connection, a server error or too many attempts.
      if (isFoundWrong(error)) showSnackbar({ message: 'Wrong Credentials', type: 'error' });
    }
  };
  const handleLoginSubmit = (username: string, typedPassword: string) => whileLoggingIn(() => logIn(username, typedPassword));

  const handleAuthenticateWithHardware = async () => {
    const { enrolled, email, password } = hardwareAuthState;
    if (!enrolled || !email || !password) return;
    const result = await HardwareAuthHelper.authenticate();
    if (result.success) await handleLoginSubmit(email, password);
    else if (errorsThatNeedPassword.includes(result.error)) switchToRegularLoginMode();
  };

  return {
    loginState: steps.at(-1) ?? 'LANGUAGE_SELECTION',
    /** Whether the back button has led to this step. */
    hasReturned,
    signInState,
    loading,
    setLoginState,
    setSelectedLocaleDidChange,
    switchToRegularLoginMode,
    handleLoginSubmit,
    handleAuthenticateWithHardware,
  };
}
