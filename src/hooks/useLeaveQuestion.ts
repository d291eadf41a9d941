import { useGenericModal } from './useGenericModal';
import { useT } from './useT';

/**
 * Returns a function that asks whether to discard unsaved changes, and calls `go` if the cleaner agrees. It returns a function that closes
 * the question.
 */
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
