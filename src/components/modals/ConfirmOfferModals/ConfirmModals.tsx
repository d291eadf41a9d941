import { haptic } from '@brcv/brindlecove-shared-react/haptics';
import type { GenericModalButton, GenericModalProps } from '../../../hooks/useGenericModal';
import { useT } from '../../../hooks/useT';
import { projectsScreenTestIds as ids } from '../../../utils/projectTestIds';
import { setTestId } from '../../../utils/testIds';
import { capitalize } from '../../../utils/wording';
import { GenericModal } from '../GenericModal';

type ConfirmAcceptModalProps = {
  show: boolean;
  close: () => void;
  projectOfferId: number | null;
  confirmAction: (projectOfferId: number) => void;
};

/** Asks before an offer is accepted. Closes without waiting for the response. */
export function ConfirmAcceptModal({ show, close, projectOfferId, confirmAction }: ConfirmAcceptModalProps) {
  const t = useT();
  const confirm = () => {
    haptic(true);
    if (projectOfferId !== null) confirmAction(projectOfferId);
    close();
  };
  return (
    <ConfirmModal
      {...setTestId(ids.MODAL_ACCEPT_PROJECT, false)}
      show={show}
      close={close}
      title={t('confirmAcceptModal.acceptProject')}
      cancelTestId={ids.CANCEL_ACCEPT_BUTTON}
      confirmButton={{ label: t('accept'), action: confirm, textProps: { color: 'main' }, testId: ids.CONFIRM_ACCEPT_BUTTON }}
    />
  );
}

type ConfirmRejectModalProps = { show: boolean; close: () => void; confirmAction: () => Promise<void> };

/** Asks before an offer is rejected. Calls `close` when that is done; `rejectProjectOffer` has hidden the dialog by then. */
export function ConfirmRejectModal({ show, close, confirmAction }: ConfirmRejectModalProps) {
  const t = useT();
  const confirm = () => confirmAction().then(close);
  return (
    <ConfirmModal
      show={show}
      close={close}
      title={t('confirmRejectModal.rejectProject')}
      cancelTestId={ids.CANCEL_REJECT_BUTTON}
      confirmButton={{ label: t('reject'), action: confirm, textProps: { color: 'red' }, testId: ids.CONFIRM_REJECT_BUTTON }}
    />
  );
}

type ConfirmModalProps = GenericModalProps & { cancelTestId: string; confirmButton: GenericModalButton };

function ConfirmModal({ close, cancelTestId, confirmButton, ...props }: ConfirmModalProps) {
  const t = useT();
  const { label, textProps } = confirmButton;
  return (
    <GenericModal
      {...props}
      animationIn="zoomInDown"
      animationOut="fadeOut"
      close={close}
      description={t('areYouSure')}
      buttons={[
        { label: capitalize(t('cancel')), action: close, textProps: { color: 'gray' }, testId: cancelTestId },
        { ...confirmButton, label: capitalize(label), textProps: { ...textProps, textStyle: 'headline1' } },
      ]}
    />
  );
}
