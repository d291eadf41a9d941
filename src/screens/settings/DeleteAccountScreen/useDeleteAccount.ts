import { useRef, useState } from 'react';
import { requestAccountDeletion } from '../../../actions/account';
import { leaveForGood } from '../../../actions/unsavedWork';
import { useT } from '../../../hooks/useT';
import { useAppDispatch } from '../../../reducers/store';
import { logError } from '../../../utils/logError';
import { readRequestError, refusalText } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';

/** Deletes the account and logs out; after a refusal everything stands as it was. */
export function useDeleteAccount() {
  const t = useT();
  const dispatch = useAppDispatch();
  const [isDeleting, setIsDeleting] = useState(false);
  const [isConfirming, setIsConfirming] = useState(false);
  // The second tap of two quick ones comes before the question has gone.
  const isUnderWay = useRef(false);

  const sendDeleteRequest = async ({ password, reason }: { password: string; reason: string }) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsDeleting(true);
    setIsConfirming(false);
    try {
      if (await dispatch(requestAccountDeletion(password, reason))) {
        showSnackbar({ type: 'success', message: t('successMessages.accountDeleted') });
        dispatch(leaveForGood());
      }
    } catch (error) {
      logError(error);
      showSnackbar({ type: 'error', message: refusalText(readRequestError(error)?.body) ?? 'Could not delete account' });
    }
    isUnderWay.current = false;
    setIsDeleting(false);
  };

  return { isDeleting, isConfirming, setIsConfirming, sendDeleteRequest };
}
