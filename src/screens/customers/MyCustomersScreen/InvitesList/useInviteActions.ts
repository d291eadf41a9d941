import { cancelInvite, resendInvite } from '../../../../actions/invites';
import { useGenericModal } from '../../../../hooks/useGenericModal';
import { useT } from '../../../../hooks/useT';
import { useTellSuccess } from '../../../../hooks/useTellSuccess';
import { useAppDispatch } from '../../../../reducers/store';
import type { Invite } from '../../../../services/invites';
import { capitalize } from '../../../../utils/wording';

export function useInviteActions() {
  const t = useT();
  const text = (key: string, values?: Record<string, string>) => t(`myCustomersScreen.invitesFlow.${key}`, values);
  const dispatch = useAppDispatch();
  const tellSuccess = useTellSuccess();
  const { openModal, closeModal } = useGenericModal();

  const resendCustomerInvite = async ({ id }: Invite) => {
    if (await dispatch(resendInvite(id))) tellSuccess(text('invitationSuccessfullyResent'));
  };

  const confirmCancel = ({ id, name }: Invite) => {
    const cancel = () => {
      closeModal();
      dispatch(cancelInvite(id));
    };
    openModal({
      title: text('cancelInviteTitle', { name }),
      description: text('areYouSure'),
      buttons: [
        { label: capitalize(t('back')), action: closeModal, textProps: { color: 'gray' } },
        { label: capitalize(t('cancel')), action: cancel, textProps: { color: 'main' } },
      ],
      close: closeModal,
    });
  };

  return { resendCustomerInvite, confirmCancel };
}
