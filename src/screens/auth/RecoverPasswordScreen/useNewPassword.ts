import { useState } from 'react';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useSnackbarContext } from '../../../hooks/useSnackbarContext';
import { useT } from '../../../hooks/useT';
import { confirmNewPassword } from '../../../services/oneTimeCodes';
import { logError } from '../../../utils/logError';
import { isPasswordValid } from '../../../utils/password';
import { unfinishedLogout } from '../../../utils/unfinishedLogout';

/** The password that is being typed, twice, and its way to the platform. */
export function useNewPassword(token: string, onSaved: () => void) {
  const t = useT();
  const { openSnackbar } = useSnackbarContext();
  const { forgetPassword } = useHardwareAuthContext();
  const [password, onChangePassword] = useState('');
  const [passwordConfirmation, onChangePasswordConfirmation] = useState('');
  const [triedToSave, setTriedToSave] = useState(false);
  const [isSaving, setIsSaving] = useState(false);
  const isNewPasswordValid = isPasswordValid(password);

  const saveNewPassword = async () => {
    setTriedToSave(true);
    if (!isNewPasswordValid || password !== passwordConfirmation) {
      return openSnackbar({ message: t('signUpScreen.passwordRequirementsCard.errorMessage'), type: 'error' });
    }
    setIsSaving(true);
    // Of a failure the cleaner has read already, and can save again.
    const isSaved = await confirmNewPassword(token, password).then(() => true, logError);
    setIsSaving(false);
    if (!isSaved) return;
    // What the phone keeps of the account's last log-in no longer holds.
    await Promise.all([forgetPassword(), unfinishedLogout.forget()]).catch(logError);
    onSaved();
  };

  const fields = { password, onChangePassword, passwordConfirmation, onChangePasswordConfirmation, isNewPasswordValid, triedToSave };
  return { fields, isSaving, saveNewPassword };
}
