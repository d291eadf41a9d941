import { requestAccountUpdate } from '../../../actions/account';
import { refreshContractorQuietly } from '../../../actions/contractor';
import { useAdminSession } from '../../../hooks/useAdminSession';
import { useChat } from '../../../hooks/useChat';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { resetServerTranslations } from '../../../reducers/serverTranslation';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { logError } from '../../../utils/logError';
import { readRequestError, refusalText } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';
import { t } from '../../../utils/translation';
import { type AccountForm, accountValuesOf } from './accountForm';
import type { AccountFormState } from './useAccountForm';

/** Returns a function that saves the account. If a field is invalid, it calls `leadTo` instead. */
export function useAccountUpdate({ check, complete, forgetSent }: AccountFormState, leadTo: (field: keyof AccountForm) => void) {
  const dispatch = useAppDispatch();
  const { email, phoneNumber } = useAppSelector((state) => state.contractor);
  const { reconectUserToStream } = useChat();
  const keepLogIn = useKeepLogIn();

  return async function attemptUpdateAccount() {
    const wrong = check();
    if (wrong) return leadTo(wrong);
    const form = await complete();
    const values = accountValuesOf(form);
    try {
      await dispatch(requestAccountUpdate(values));
    } catch (error) {
      logError(error);
      showSnackbar({ type: 'error', message: refusalText(readRequestError(error)?.body) ?? t('errors.updatingAccount') });
      return;
    }
    keepLogIn(form);
    dispatch(resetServerTranslations());
    // This `t` already uses a newly chosen language.
    showSnackbar({ type: 'success', message: t('successMessages.settingsUpdated') });
    forgetSent(form);
    // A new e-mail address or phone number has to be confirmed. The record contains whether it is.
    if (values.email !== email || values.phoneNumber !== phoneNumber) dispatch(refreshContractorQuietly());
    reconectUserToStream().catch(logError);
  };
}

/** Updates the log-in data on the device, except in an administrator's session, where they belong to another account. */
function useKeepLogIn() {
  const { firstName, lastName, imageUrl } = useAppSelector((state) => state.contractor);
  const { mergeHardwareAuthState } = useHardwareAuthContext();
  const { adminSession } = useAdminSession().authState;

  return ({ email, newPassword, biometricAuthentication: isEnabled }: AccountForm) => {
    if (adminSession) return;
    mergeHardwareAuthState({
      email: email.trim(),
      enabled: isEnabled,
      biometricAuthentication: isEnabled,
      ...(isEnabled && { name: `${firstName} ${lastName}`.trim(), picture: imageUrl }),
      ...(newPassword !== '' && { password: newPassword }),
    });
  };
}
