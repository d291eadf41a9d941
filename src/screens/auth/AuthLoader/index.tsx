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
 * Prevents a race condition: Android may recreate the screens during a log-in, or the cleaner may start another one. A late response to the
 * first one must not end the new session or replace its cleaner.
 */
const startLogIn = newestWins();

/** Screen that runs every log-in and log-out. */
export function AuthLoader({ route }: StaticScreenProps<AuthLoaderParams | undefined>) {
  const { params = {} } = route;
  const navigation = useNavigation();
  const isLoggedIn = useAppSelector((state) => state.navigation.isLoggedIn);
  // Without `newParams`, an open login screen keeps its parameters, because different ones would reset its form.
  const showLogin = (newParams?: object) => {
    // Discard a covered sign-up form. Its question about unsaved changes would keep the cleaner here.
    unsavedForms.letAllGo();
    navigation.dispatch(StackActions.popTo('LoginScreen', newParams, { merge: !newParams }));
  };
  const logIn = useLogIn(params);
  const handleFailure = useFailure(params, (newParams) => {
    // During a slow log-in, the cleaner may have gone back and started to fill in a form.
    if (navigation.isFocused() || !unsavedForms.areAny()) showLogin(newParams);
  });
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
    // The app remounted during a session. Ignore the stored onboarding data, or the home screen could open a completed onboarding again.
    else mergeHardwareAuthState({ onboarding: null });
  });
  // A layout effect sends the first request before the first frame is painted.
  // biome-ignore lint/correctness/useExhaustiveDependencies: new parameters start another log-in
  useLayoutEffect(() => start(), [route.params]);

  return <Loader />;
}
