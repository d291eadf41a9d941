import { acceptProjectOffer, rejectProjectOffer } from '../../../../actions/projects';
import { useT } from '../../../../hooks/useT';
import { showConfirmAcceptModal, showConfirmRejectModal } from '../../../../reducers/project';
import { type AppThunk, useAppDispatch, useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';
import { rememberPlace } from '../../../../utils/rememberPlace';
import { showSnackbar } from '../../../../utils/snackbar';
import { useJobRefresh } from '../useJobRefresh';

/** Asks before the open offer is answered, and tells what has become of the answer. */
export function useButtonsManageProject() {
  const t = useT();
  const dispatch = useAppDispatch();
  // A dialog that closes empties the first.
  const offerId = useAppSelector(({ project }) => project.projectOfferId ?? project.id);
  const projectId = useAppSelector(({ project }) => project.projectId);
  useJobRefresh();

  const send = async (answer: AppThunk, type: 'success' | 'info', key: string) => {
    const isStillHere = rememberPlace();
    try {
      await dispatch(answer);
      showSnackbar({ message: t(`projectDetailsScreen.${key}`), type });
    } catch {
      showSnackbar({ message: t('generalError'), type: 'error' });
      // The platform may have taken an answer whose receipt got lost: the project then is a job.
      if (isStillHere()) navigate('ProjectDetailsScreen', { projectId, fromDeepLink: true });
    }
  };

  return {
    handleShowConfirmAcceptModal: () => offerId && dispatch(showConfirmAcceptModal(offerId, projectId)),
    handleShowConfirmRejectModal: () => offerId && dispatch(showConfirmRejectModal(offerId, projectId)),
    handleAcceptProjectOffer: (id: number) => send(acceptProjectOffer(id), 'success', 'youAccepted'),
    handleRejectProjectOffer: (id: number) => send(rejectProjectOffer(id), 'info', 'youRejected'),
  };
}
