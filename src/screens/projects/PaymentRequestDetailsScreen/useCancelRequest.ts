import { useNavigation } from '@react-navigation/native';
import { cancelPaymentRequest, navigateToProjectCard } from '../../../actions/paymentRequests';
import { type GenericModalProps, useGenericModal } from '../../../hooks/useGenericModal';
import { useT } from '../../../hooks/useT';
import type { ProjectState } from '../../../reducers/project';
import { useAppDispatch } from '../../../reducers/store';
import type { PaymentRequest } from '../../../services/projects';
import { logError } from '../../../utils/logError';

/** Takes a request back, once the cleaner has confirmed that. */
export function useCancelRequest(project: ProjectState, request?: PaymentRequest) {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { openModal, closeModal } = useGenericModal();

  const question = (isCanceling: boolean): GenericModalProps => ({
    title: t('myCustomersScreen.areYouSure'),
    description: t('expenseRequestCancelModal.footer'),
    vertical: true,
    loading: isCanceling,
    buttons: [
      { label: t('expenseRequestCancelModal.confirmCta'), textProps: { color: 'main' }, action: handleCancelRequest },
      { label: t('back'), action: closeModal },
    ],
  });

  async function handleCancelRequest() {
    if (!project.assignmentId || !request) return closeModal();
    openModal(question(true));
    const isCanceled = await dispatch(cancelPaymentRequest(project.assignmentId, request.id)).then(() => true, logError);
    if (!isCanceled) return closeModal();
    openModal({
      description: t('expenseRequestCancelModal.successMessage'),
      icon: 'success',
      buttons: [{ label: t('ok'), textProps: { color: 'main' }, action: closeModal }],
    });
    // A push message may have led elsewhere.
    if (navigation.isFocused()) navigateToProjectCard(project);
  }

  return () => openModal(question(false));
}
