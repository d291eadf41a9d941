import { useGenericModal } from './useGenericModal';
import { useT } from './useT';

/** Asks before something goes that the platform doesn't have yet; `go` leads on. Gives the way to close the question. */
export function useLeaveQuestion() {
  const t = useT();
  const { openModal, closeModal } = useGenericModal();

  return (go: () => void, stayLabel: string = t('buttons.keepEditing')) => {
    const leave = () => {
      closeModal();
      go();
    };
    return openModal({
      title: t('confirmLeaveAlert.title'),
      description: t('confirmLeaveAlert.subTitle'),
      buttons: [
        { label: stayLabel, action: closeModal, textProps: { color: 'gray' } },
        { label: t('confirmLeaveAlert.confirmText'), action: leave, textProps: { color: 'main' } },
      ],
    });
  };
}
