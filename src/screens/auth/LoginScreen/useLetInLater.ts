import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useTryAgain } from '../../../hooks/useTryAgain';
import { fetchMinimumAppVersion } from '../../../services/auth';
import { navigate } from '../../../utils/navigation';
import type { LoginParams } from '.';
import type { Credentials } from './useCredentials';

/** Retries a log-in that failed because of the connection, so that the cleaner needs no password or new code. */
export function useLetInLater(params: LoginParams | undefined, { getValues }: Credentials) {
  const navigation = useNavigation();
  const { email } = useHardwareAuthContext().hardwareAuthState;
  const [failure, setFailure] = useState({});
  // New parameters mean that the log-in has failed again.
  const [lastParams, setLastParams] = useState(params);
  if (params !== lastParams) {
    setLastParams(params);
    setFailure({});
  }

  const { cutOff } = params ?? {};
  const isKnown = email || cutOff?.credentialValue !== undefined;
  useTryAgain(cutOff && isKnown && failure, async () => {
    const isReached = await fetchMinimumAppVersion({ errorHandle: false }).then(
      () => true,
      () => false,
    );
    // Don't interrupt a password recovery or sign-up, and don't log another cleaner in to this account.
    const isOther = getValues('email') !== (email ?? '');
    if (isReached && navigation.isFocused() && !isOther) navigate('AuthLoader', cutOff);
    else setFailure({});
  });
}
