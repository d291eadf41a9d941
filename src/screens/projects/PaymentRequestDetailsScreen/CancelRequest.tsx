import { BCButton } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { cancelPaymentRequest, navigateToProjectCard } from '../../../actions/paymentRequests';
import { GenericModal } from '../../../components/modals/GenericModal';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useT } from '../../../hooks/useT';
import type { ProjectState } from '../../../reducers/project';
import { useAppDispatch } from '../../../reducers/store';
import type { PaymentRequest } from '../../../services/projects';
import { logError } from '../../../utils/logError';
import { showSnackbar } from '../../../utils/snackbar';

export function CancelRequest({ project, request }: { project: ProjectState; request: PaymentRequest }) {
  const t = useT();
  const dispatch = useAppDispatch();
  const closeScreen = useCloseScreen();
  const { openModal, closeModal } = useGenericModal();
  const [status, setStatus] = useState<'asking' | 'sending'>();
  const close = () => setStatus(undefined);

  const cancel = async () => {
    if (!project.assignmentId) return close();
    setStatus('sending');
    const isCanceled = await dispatch(cancelPaymentRequest(project.assignmentId, request)).then(() => true, logError);
    close();
    if (!isCanceled) return;
    const description = t('expenseRequestCancelModal.successMessage');
    const buttons = [{ label: t('ok'), textProps: { color: 'main' }, action: closeModal }];
    if (closeScreen(() => navigateToProjectCard(project))) openModal({ description, icon: 'success', buttons });
    else showSnackbar({ type: 'success', message: description });
  };

  return (
    <>
      <BCButton fullwidth outlined onPress={() => setStatus('asking')}>
        {t('expenseRequestTab.table.cancelCta')}
      </BCButton>
      <GenericModal
        show={status !== undefined}
        close={close}
        title={t('myCustomersScreen.areYouSure')}
        description={t('expenseRequestCancelModal.footer')}
        vertical
        loading={status === 'sending'}
        buttons={[
          { label: t('expenseRequestCancelModal.confirmCta'), textProps: { color: 'main' }, action: cancel },
          { label: t('back'), action: close },
        ]}
      />
    </>
  );
}
