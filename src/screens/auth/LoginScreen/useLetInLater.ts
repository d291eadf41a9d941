import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useTryAgain } from '../../../hooks/useTryAgain';
import { fetchMinimumAppVersion } from '../../../services/auth';
import { navigate } from '../../../utils/navigation';
import type { LoginParams } from '.';
import type { Credentials } from './useCredentials';

/** Whom only the connection has kept out gets in without a password or another code, as soon as the platform can be reached. */
export function useLetInLater(params: LoginParams | undefined, { getValues }: Credentials) {
  const navigation = useNavigation();
  const { email } = useHardwareAuthContext().hardwareAuthState;
  const [failure, setFailure] = useState({});
  // A start that fails again comes back with others.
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
    // Nobody is led away from a new password or a sign-up, nor another cleaner into this one's account.
    const isOther = getValues('email') !== (email ?? '');
    if (isReached && navigation.isFocused() && !isOther) navigate('AuthLoader', cutOff);
    else setFailure({});
  });
}
