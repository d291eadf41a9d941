import { Platform } from 'react-native';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useT } from '../../../hooks/useT';
import { followLaunchLink } from '../../../navigation/deepLinks';
import { loggedStack } from '../../../navigation/loggedStack';
import { OutdatedError } from '../../../platform/outdated';
import { updates } from '../../../platform/updates';
import { clearSessionHeaders } from '../../../services/requestDefaults';
import { logError } from '../../../utils/logError';
import { openUrl } from '../../../utils/openUrl';
import { isFoundWrong, isRefusal, readRequestError } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';
import { wait } from '../../../utils/timing';
import { showWrongAppAlert } from '../../../utils/wrongAppAlert';
import { MinimumVersionCheckError, NotACleanerError, SessionLoginError } from './failures';
import type { AuthLoaderParams } from './steps';

/** Returns a function that handles a failed log-in. It shows the login screen, or asks for an update if the app is too old. */
export function useFailure(params: AuthLoaderParams, showLogin: (newParams?: object) => void) {
  const t = useT();
  const { openModal } = useGenericModal();

  const update = (storeLink: string) => (Platform.OS === 'web' ? updates.restart() : openUrl(storeLink));
  const askForUpdate = ({ storeLink }: MinimumVersionCheckError) =>
    openModal({
      title: t('checkForUpdatesFlow.newVersionAvailable.title'),
      description: t('checkForUpdatesFlow.newVersionAvailable.text'),
      buttons: [{ label: t('update'), textProps: { color: 'main' }, action: () => update(storeLink) }],
      blockBackdropPress: true,
    });

  return async (error: unknown) => {
    clearSessionHeaders();
    // In a browser, this reloads the page, and the device logs in again.
    if (error instanceof OutdatedError && updates.restartOnce()) return;
    if (error instanceof MinimumVersionCheckError) return askForUpdate(error);
    showLogin(paramsAfter(params, error));
    if (error instanceof NotACleanerError) return showWrongAppAlert();
    const hasDeviceLogInFailed = error instanceof SessionLoginError;
    // A device that isn't logged in, or that isn't known after a recovery by link, needs no message, but a connection problem does.
    const isLoggedOut = hasDeviceLogInFailed && !params.credentialValue && (!error.cause || isRefusal(error.cause));
    if (hasDeviceLogInFailed && !isLoggedOut) showSnackbar({ message: t('generalError') });
    // The cleaner has already seen a message about a failed request.
    if (!hasDeviceLogInFailed && !readRequestError(error)) logError(error, { userMessage: t('generalError') });
    await followLaunchLink(false);
    // Preload the app while the cleaner reads the first screen.
    await wait(2000);
    await loggedStack.load().catch(logError);
  };
}

/** Returns the parameters for the login screen, or undefined to keep its current ones. */
function paramsAfter({ email, accessToken, credentialType, credentialValue }: AuthLoaderParams, error: unknown): object | undefined {
  // After a sign-up, show the login form with the new address instead of the first step.
  if (email) return { initialState: 'SIGN_IN', email };
  // After a log-in by password, the cleaner can submit the form again. A code can't be entered again, so the login screen repeats the rest
  // of the log-in by itself.
  if (accessToken && credentialValue === undefined) return undefined;
  const cause = error instanceof SessionLoginError ? error.cause : error;
  // If the server hasn't refused the device, a retry may succeed.
  const isRefused = readRequestError(cause) === undefined || isFoundWrong(cause);
  return {
    cutOff: isRefused ? undefined : { accessToken, credentialType, credentialValue },
    // After a recovery by link, the cleaner has a password, but the login screen of a new phone would begin with the language.
    ...(credentialValue === '' && { initialState: 'SIGN_IN' }),
  };
}
