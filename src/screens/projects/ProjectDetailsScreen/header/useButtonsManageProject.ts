import { useNavigation } from '@react-navigation/native';
import { acceptProjectOffer, rejectProjectOffer } from '../../../../actions/projects';
import { useSnackbarContext } from '../../../../hooks/useSnackbarContext';
import { useT } from '../../../../hooks/useT';
import { showConfirmAcceptModal, showConfirmRejectModal } from '../../../../reducers/project';
import { useAppDispatch, useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';

/** Asks before the open offer is answered, and tells what has become of the answer. */
export function useButtonsManageProject() {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { openSnackbar } = useSnackbarContext();
  // A dialog that closes empties the first.
  const offerId = useAppSelector(({ project }) => project.projectOfferId ?? project.id);
  const projectId = useAppSelector(({ project }) => project.projectId);

  const fail = () => {
    openSnackbar({ message: t('generalError'), type: 'error' });
    // The platform may have taken an answer whose receipt got lost: the project then is a job.
    if (navigation.isFocused()) navigate('ProjectDetailsScreen', { projectId, fromDeepLink: true });
  };
  const tell = (key: string, type: 'success' | 'info') => () => openSnackbar({ message: t(`projectDetailsScreen.${key}`), type });

  return {
    handleShowConfirmAcceptModal: () => offerId && dispatch(showConfirmAcceptModal(offerId, projectId)),
    handleShowConfirmRejectModal: () => offerId && dispatch(showConfirmRejectModal(offerId, projectId)),
    handleAcceptProjectOffer: (id: number) => dispatch(acceptProjectOffer(id)).then(tell('youAccepted', 'success'), fail),
    handleRejectProjectOffer: (id: number) => dispatch(rejectProjectOffer(id)).then(tell('youRejected', 'info'), fail),
  };
}
