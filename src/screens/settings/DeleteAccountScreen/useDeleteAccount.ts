import { useState } from 'react';
import { requestAccountDeletion } from '../../../actions/account';
import { logOutDeletedAccount } from '../../../actions/unsavedWork';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { useAppDispatch } from '../../../reducers/store';
import { logError } from '../../../utils/logError';
import { readRequestError, refusalText } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';

export function useDeleteAccount() {
  const t = useT();
  const dispatch = useAppDispatch();
  const [isDeleting, whileDeleting] = useSending();
  const [isConfirming, setIsConfirming] = useState(false);

  const deleteAccount = async ({ password, reason }: { password: string; reason: string }) => {
    setIsConfirming(false);
    try {
      if (await dispatch(requestAccountDeletion(password, reason))) {
        showSnackbar({ type: 'success', message: t('successMessages.accountDeleted') });
        dispatch(logOutDeletedAccount());
      }
    } catch (error) {
      logError(error);
      showSnackbar({ type: 'error', message: refusalText(readRequestError(error)?.body) ?? 'Could not delete account' });
    }
  };

  const sendDeleteRequest = (request: { password: string; reason: string }) => whileDeleting(() => deleteAccount(request));
  return { isDeleting, isConfirming, setIsConfirming, sendDeleteRequest };
}
