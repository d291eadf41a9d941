/*
 * Asks whether to open the contractor's public profile, whose address is derived from the
 * contractor id, and opens it on confirmation. The parent owns the visibility and has to set show
 * to false when close is called.
 */
import { GenericModal } from '../../../components/modals/GenericModal';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { openUrl } from '../../../utils/openUrl';
import { publicProfileOf } from '../../../utils/webPages';

type PublicProfileModalProps = { show: boolean; close: () => void };

export function PublicProfileModal({ show, close }: PublicProfileModalProps) {
  const t = useT();
  const id = useAppSelector((state) => state.contractor.id);
  const openPublicProfile = () => {
    openUrl(publicProfileOf(id));
    // The modal stays up for one more second after the page is requested. The timer isn't
    // cancelled if the user dismisses the modal meanwhile, so close must tolerate a second call.
    setTimeout(close, 1000);
  };
  return (
    <GenericModal
      vertical
      show={show}
      close={close}
      title={t('marketplaceProfile.viewMyPublicProfile')}
      description={t('marketplaceProfile.thisIsHowCustomers')}
      buttons={[
        {
          label: t('marketplaceProfile.viewMyProfile'),
          action: openPublicProfile,
          textProps: { color: 'main' },
          testId: 'button-edit-information-modal-action',
        },
        { label: t('cancel'), action: close, textProps: { color: 'gray' } },
      ]}
    />
  );
}
