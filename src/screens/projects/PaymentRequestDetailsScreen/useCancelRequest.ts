import { cancelPaymentRequest, navigateToProjectCard } from '../../../actions/paymentRequests';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useT } from '../../../hooks/useT';
import type { ProjectState } from '../../../reducers/project';
import { useAppDispatch } from '../../../reducers/store';
import type { PaymentRequest } from '../../../services/projects';
import { logError } from '../../../utils/logError';

/** Takes a request back, once the cleaner has confirmed that. */
export function useCancelRequest(project: ProjectState, request?: PaymentRequest) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { openModal, closeModal } = useGenericModal();

  const handleCancelRequest = async () => {
    closeModal();
    if (!project.assignmentId || !request) return;
    const isCanceled = await dispatch(cancelPaymentRequest(project.assignmentId, request.id)).then(() => true, logError);
    if (!isCanceled) return;
    openModal({
      description: t('expenseRequestCancelModal.successMessage'),
      icon: 'success',
      buttons: [{ label: t('ok'), textProps: { color: 'main' }, action: closeModal }],
    });
    navigateToProjectCard(project);
  };

  return () =>
    openModal({
      title: t('myCustomersScreen.areYouSure'),
      description: t('expenseRequestCancelModal.footer'),
      vertical: true,
      buttons: [
        { label: t('expenseRequestCancelModal.confirmCta'), textProps: { color: 'main' }, action: handleCancelRequest },
        { label: t('back'), action: closeModal },
      ],
    });
}
