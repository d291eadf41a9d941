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

/**
 * Prevents a race condition: Android may recreate the screens during a log-in. A late failure of the first attempt must not end the new
 * session.
 */
const startLogIn = newestWins();

/** Screen that runs every log-in and log-out. */
export function AuthLoader({ route }: StaticScreenProps<AuthLoaderParams | undefined>) {
  const { params = {} } = route;
  const navigation = useNavigation();
  const isLoggedIn = useAppSelector((state) => state.navigation.isLoggedIn);
  // Goes back to the login screen, or opens a new one. `merge` keeps its parameters, because others would reset its form.
  const showLogin = (asked?: object) => {
    // Otherwise, a covered sign-up form would ask about unsaved changes, and keep the cleaner here.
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
    // An error or Android has remounted the screens, and the router opens the app. Ignore the stored onboarding data: it's never deleted,
    // and only a log-in shows whether it still applies.
    else mergeHardwareAuthState({ onboarding: null });
  });
  // A layout effect, to send the first request before the first frame is painted. Another log-in may start while one is in progress.
  // biome-ignore lint/correctness/useExhaustiveDependencies: new parameters start another log-in
  useLayoutEffect(() => start(), [route.params]);

  return <Loader />;
}
