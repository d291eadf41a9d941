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
import { type AuthLoaderParams, isAutomatic } from './steps';

/** What follows when a step of the log-in fails: the login screen, unless the app is too old for it. */
export function useFailure(params: AuthLoaderParams, showLogin: (asked?: object) => void) {
  const t = useT();
  const { openModal } = useGenericModal();

  const askForUpdate = ({ storeLink }: MinimumVersionCheckError) =>
    openModal({
      title: t('checkForUpdatesFlow.newVersionAvailable.title'),
      description: t('checkForUpdatesFlow.newVersionAvailable.text'),
      buttons: [{ label: t('update'), textProps: { color: 'main' }, action: () => openUrl(storeLink) }],
      blockBackdropPress: true,
    });

  return async (error: unknown) => {
    clearSessionHeaders();
    if (error instanceof MinimumVersionCheckError) return askForUpdate(error);
    // The newer page lets the device in by itself.
    if (error instanceof OutdatedError && updates.restartOnce()) return;
    showLogin(paramsAfter(params, error));
    if (error instanceof NotACleanerError) return showWrongAppAlert();
    const isUnknownDevice = error instanceof SessionLoginError;
    // At the app's start a device that isn't let in has nothing to read; a cleaner whom only the connection keeps out has.
    const isLoggedOut = isUnknownDevice && isAutomatic(params) && (!error.cause || isRefusal(error.cause));
    if (isUnknownDevice && !isLoggedOut) showSnackbar({ message: t('generalError') });
    // Of a failed request the cleaner has already read.
    if (!isUnknownDevice && !readRequestError(error)) logError(error, { userMessage: t('generalError') });
    await followLaunchLink(false);
    // While the cleaner reads the first screen.
    await wait(2000);
    await loggedStack.load().catch(logError);
  };
}

/** What the login screen has to know. */
function paramsAfter({ email, accessToken, credentialType, credentialValue }: AuthLoaderParams, error: unknown): object | undefined {
  // Who has just signed up finds the form with the new account's address, not the first question again.
  if (email) return { initialState: 'SIGN_IN', email };
  // The password still stands in the form, or has just been chosen. A code holds only once: what it gave is tried again.
  if (accessToken && credentialValue === undefined) return undefined;
  const cause = error instanceof SessionLoginError ? error.cause : error;
  // Else nobody has looked at the device yet: it may still be let in.
  const isRefused = readRequestError(cause) === undefined || isFoundWrong(cause);
  return { cutOff: isRefused ? undefined : { accessToken, credentialType, credentialValue } };
}
