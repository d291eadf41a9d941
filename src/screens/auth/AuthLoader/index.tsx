import { StackActions, type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { Loader } from '../../../components/Loader';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useDarkStatusBar } from '../../../hooks/useStatusBar';
import { useAppSelector } from '../../../reducers/store';
import { newestWins } from '../../../utils/latest';
import { unsavedForms } from '../../../utils/unsavedForm';
import type { AuthLoaderParams } from './steps';
import { useFailure } from './useFailure';
import { useLogIn } from './useLogIn';
import { useLogOut } from './useLogOut';

/** Android may build the screens anew during a log-in. Late, the failure of the former one would take the session away again. */
const startLogIn = newestWins();

/** The gate that every log-in and log-out passes through. */
export function AuthLoader({ route }: StaticScreenProps<AuthLoaderParams | undefined>) {
  const { params = {} } = route;
  const navigation = useNavigation();
  const isLoggedIn = useAppSelector((state) => state.navigation.isLoggedIn);
  // Back to the one that opened the loader, with what was typed there, or to a new one. With other parameters its form would begin anew.
  const showLogin = (asked?: object) => {
    // A half-filled sign-up beneath would ask, and keep the cleaner here.
    unsavedForms.letAllGo();
    navigation.dispatch(StackActions.popTo('LoginScreen', asked, { merge: !asked }));
  };
  const logIn = useLogIn(params);
  const handleFailure = useFailure(params, showLogin);
  const logOut = useLogOut(showLogin);
  const { mergeHardwareAuthState } = useHardwareAuthContext();
  useDarkStatusBar();

  const start = useEffectEvent(() => {
    const isNewest = startLogIn();
    const failIfNewest = async (error: unknown) => {
      if (isNewest()) await handleFailure(error);
    };
    if (!isLoggedIn) logIn(isNewest).catch(failIfNewest);
    else if (params.isLogout) logOut();
    // All screens have begun anew, after an error or since Android had ended them, and the router opens the app. The phone's note on
    // the onboarding stays for good: only a log-in tells whether it still counts.
    else mergeHardwareAuthState({ onboarding: null });
  });
  // Before the first picture is drawn, so that the first answer comes while the phone draws it. A log-in may also come while one runs.
  // biome-ignore lint/correctness/useExhaustiveDependencies: other parameters are another log-in
  useLayoutEffect(() => start(), [route.params]);

  return <Loader />;
}
