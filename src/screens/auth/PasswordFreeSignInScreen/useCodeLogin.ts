import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { ContactRequest } from '../../../components/RequestOneTimeCode/useContactRequest';
import { useT } from '../../../hooks/useT';
import { track } from '../../../services/analytics';
import { updateTokens } from '../../../services/auth';
import { logInWithCode } from '../../../services/oneTimeCodes';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { readRequestError } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';
import { TRACKING_STATES } from './events';

/** Logs in with an accepted code. If that fails, `attempt` changes and the code has to be typed again. */
export function useCodeLogin({ method, value }: Pick<ContactRequest, 'method' | 'value'>, onAccept: () => void) {
  const t = useT();
  const navigation = useNavigation();
  const [attempt, setAttempt] = useState(0);

  const openApp = (credential: Readonly<Record<string, unknown>>) => {
    track(TRACKING_STATES.STEP_2_FINISH);
    if (navigation.isFocused()) navigate('AuthLoader', credential);
  };

  const loginWithOneTimeToken = async (code: string) => {
    let message: string | undefined;
    const token = await logInWithCode(code).catch((error: unknown) => {
      message = readRequestError(error)?.message;
    });
    if (!token) {
      showSnackbar({ message: message ?? t('generalError') });
      return setAttempt(attempt + 1);
    }
    onAccept();
    const isDeviceKnown = await updateTokens(token).then(() => true, logError);
    // The code works only once. If the device couldn't be registered, use the access token that the code returned.
    openApp({ credentialType: method, credentialValue: value, ...(!isDeviceKnown && { accessToken: `Bearer ${token}` }) });
  };

  return { attempt, loginWithOneTimeToken };
}
