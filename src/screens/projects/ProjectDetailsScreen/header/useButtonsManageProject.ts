import { acceptProjectOffer, rejectProjectOffer } from '../../../../actions/projects';
import { useT } from '../../../../hooks/useT';
import { showConfirmAcceptModal, showConfirmRejectModal } from '../../../../reducers/project';
import { type AppThunk, useAppDispatch, useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';
import { rememberPlace } from '../../../../utils/rememberPlace';
import { showSnackbar } from '../../../../utils/snackbar';
import { useJobRefresh } from '../useJobRefresh';

/** Asks for a confirmation before the open offer is accepted or rejected, and shows the result. */
export function useButtonsManageProject() {
  const t = useT();
  const dispatch = useAppDispatch();
  // `projectOfferId` is null after a dialog has closed.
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
      // If only the response to an acceptance was lost, the project is now an assignment.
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
