import { GenericModal } from '../../../components/modals/GenericModal';
import { useT } from '../../../hooks/useT';

type ConfirmDeleteAccountModalProps = { show: boolean; close: () => void; confirm: () => void };

export function ConfirmDeleteAccountModal({ show, close, confirm }: ConfirmDeleteAccountModalProps) {
  const t = useT();
  return (
    <GenericModal
      show={show}
      close={close}
      title={t('deleteAccountScreen.confirmationModal.title')}
      description={t('deleteAccountScreen.confirmationModal.text')}
      vertical
      buttons={[
        { label: t('buttons.deleteAccount'), action: confirm, textProps: { color: 'red' } },
        { label: t('buttons.cancel'), action: close, textProps: { color: 'gray' } },
      ]}
    />
  );
}
