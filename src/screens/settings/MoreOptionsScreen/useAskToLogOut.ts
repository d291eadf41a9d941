import { useGenericModal } from '../../../hooks/useGenericModal';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { deviceEvents } from '../../../utils/deviceEvents';
import { unsavedForms } from '../../../utils/unsavedForm';
import { unsentMedia } from '../../../utils/unsentMedia';

/** Logs out. Where something typed or photographed would go with the session, the cleaner is asked first. */
export function useAskToLogOut() {
  const t = useT();
  const { openModal, closeModal } = useGenericModal();
  const isWriting = useAppSelector(({ messages }) => messages.uploads.length > 0 || Object.values(messages.drafts).some(Boolean));

  return () => {
    const logOut = () => {
      closeModal();
      deviceEvents.emit('onLogout');
    };
    if (!isWriting && !unsavedForms.areAny() && !unsentMedia.areLostByLogOut()) return logOut();
    openModal({
      title: t('confirmLeaveAlert.title'),
      description: t('confirmLeaveAlert.subTitle'),
      buttons: [
        { label: t('cancel'), action: closeModal, textProps: { color: 'gray' } },
        { label: t('confirmLeaveAlert.confirmText'), action: logOut, textProps: { color: 'main' } },
      ],
    });
  };
}
