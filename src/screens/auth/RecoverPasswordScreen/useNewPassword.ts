import { useState } from 'react';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { requestNewAccountToken } from '../../../services/auth';
import { confirmNewPassword } from '../../../services/oneTimeCodes';
import { logError } from '../../../utils/logError';
import { isPasswordValid } from '../../../utils/password';
import { sendOnce } from '../../../utils/sendOnce';
import { showSnackbar } from '../../../utils/snackbar';
import { unfinishedLogout } from '../../../utils/unfinishedLogout';

/** Logs in with the new password. Gives nothing when the phone knows no address, or only another cleaner's. */
type OpenAccount = () => Promise<string | undefined>;

/** The password that is being typed, twice, and its way to the platform. `typedEmail` is empty when the cleaner has told no address. */
export function useNewPassword(token: string, typedEmail: string, onSaved: (openAccount: OpenAccount) => void) {
  const t = useT();
  const { forgetPassword, hardwareAuthState } = useHardwareAuthContext();
  const [password, onChangePassword] = useState('');
  const [passwordConfirmation, onChangePasswordConfirmation] = useState('');
  const [triedToSave, setTriedToSave] = useState(false);
  const [isSaving, whileSaving] = useSending();
  const isNewPasswordValid = isPasswordValid(password);

  const openAccount: OpenAccount = async () => {
    const email = typedEmail || hardwareAuthState.email;
    if (!email) return undefined;
    return (await requestNewAccountToken({ email, password }, { errorHandle: false }).catch(logError)) ?? undefined;
  };

  const saveNewPassword = async () => {
    setTriedToSave(true);
    if (!isNewPasswordValid || password !== passwordConfirmation) {
      return showSnackbar({ message: t('signUpScreen.passwordRequirementsCard.errorMessage'), type: 'error' });
    }
    // Of a failure the cleaner has read already, and can save again.
    const save = () => confirmNewPassword(token, password);
    // The token holds only once: after a lost answer the platform would call it wrong, though the password is saved.
    const isSaved = await whileSaving(() => sendOnce('new password', save, openAccount, password).then(() => true, logError));
    if (!isSaved) return;
    // What the phone keeps of the account's last log-in no longer holds.
    await Promise.all([forgetPassword(), unfinishedLogout.forget()]).catch(logError);
    onSaved(openAccount);
  };

  const fields = { password, onChangePassword, passwordConfirmation, onChangePasswordConfirmation, isNewPasswordValid, triedToSave };
  return { fields, isSaving, saveNewPassword };
}
