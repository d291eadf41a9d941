import { useRef, useState } from 'react';
import { requestAccountDeletion } from '../../../actions/account';
import { useSnackbarContext } from '../../../hooks/useSnackbarContext';
import { useT } from '../../../hooks/useT';
import { useAppDispatch } from '../../../reducers/store';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';
import { readRequestError, refusalText } from '../../../utils/requestError';

/** Deletes the account and logs out; after a refusal everything stands as it was. */
export function useDeleteAccount() {
  const t = useT();
  const dispatch = useAppDispatch();
  const { openSnackbar } = useSnackbarContext();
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
        openSnackbar({ type: 'success', message: t('successMessages.accountDeleted') });
        deviceEvents.emit('onLogout');
      }
    } catch (error) {
      logError(error);
      openSnackbar({ type: 'error', message: refusalText(readRequestError(error)?.body) ?? 'Could not delete account' });
    }
    isUnderWay.current = false;
    setIsDeleting(false);
  };

  return { isDeleting, isConfirming, setIsConfirming, sendDeleteRequest };
}
