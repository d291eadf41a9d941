import { useNavigation } from '@react-navigation/native';
import { useBackHandler } from './useBackHandler';
import { useGenericModal } from './useGenericModal';
import { useT } from './useT';

/** The way back out of a form, also by the phone's own button: what was typed goes only after a question. */
export function useLeaveForm(hasChanges: boolean) {
  const t = useT();
  const navigation = useNavigation();
  const { openModal, closeModal } = useGenericModal();

  const leave = () => {
    closeModal();
    navigation.goBack();
  };
  const goBack = () => {
    if (!hasChanges) return navigation.goBack();
    openModal({
      title: t('confirmLeaveAlert.title'),
      description: t('confirmLeaveAlert.subTitle'),
      buttons: [
        { label: t('buttons.keepEditing'), action: closeModal, textProps: { color: 'gray' } },
        { label: t('confirmLeaveAlert.confirmText'), action: leave, textProps: { color: 'main' } },
      ],
    });
  };
  useBackHandler(goBack);
  return goBack;
}
