import { useState } from 'react';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { requestAccountToken } from '../../../services/auth';
import { confirmNewPassword } from '../../../services/oneTimeCodes';
import { logError } from '../../../utils/logError';
import { isPasswordValid } from '../../../utils/password';
import { sendOnce } from '../../../utils/sendOnce';
import { showSnackbar } from '../../../utils/snackbar';
import { unfinishedLogout } from '../../../utils/unfinishedLogout';

/** Logs in with the new password. Returns undefined if the phone has no e-mail address stored, or another cleaner's. */
type RequestAccessToken = () => Promise<string | undefined>;

/** Form state and request for a new password. `typedEmail` is empty if the cleaner hasn't typed an address. */
export function useNewPassword(token: string, typedEmail: string, onSaved: (requestAccessToken: RequestAccessToken) => void) {
  const t = useT();
  const { forgetPassword, hardwareAuthState } = useHardwareAuthContext();
  const [password, onChangePassword] = useState('');
  const [passwordConfirmation, onChangePasswordConfirmation] = useState('');
  const [triedToSave, setTriedToSave] = useState(false);
  const [isSaving, whileSaving] = useSending();
  const isNewPasswordValid = isPasswordValid(password);

  const requestAccessToken: RequestAccessToken = async () => {
    const email = typedEmail || hardwareAuthState.email;
    if (!email) return undefined;
    return (await requestAccountToken({ email, password }, { errorHandle: false }).catch(logError)) ?? undefined;
  };

  const saveNewPassword = async () => {
    setTriedToSave(true);
    if (!isNewPasswordValid || password !== passwordConfirmation) {
      return showSnackbar({ message: t('signUpScreen.passwordRequirementsCard.errorMessage'), type: 'error' });
    }
    // A failed request shows its own message, and the cleaner can save again.
    const save = () => confirmNewPassword(token, password);
    // The token works only once. After a lost response, the server would refuse a retry although the password is saved.
    const isSaved = await whileSaving(() => sendOnce('new password', save, requestAccessToken, password).then(() => true, logError));
    if (!isSaved) return;
    // The password and the unfinished log-out that are stored on the phone are outdated.
    await Promise.all([forgetPassword(), unfinishedLogout.forget()]).catch(logError);
    onSaved(requestAccessToken);
  };

  const fields = { password, onChangePassword, passwordConfirmation, onChangePasswordConfirmation, isNewPasswordValid, triedToSave };
  return { fields, isSaving, saveNewPassword };
}
