import { useNavigation } from '@react-navigation/native';
import { showSnackbar } from '../utils/snackbar';
import { useGenericModal } from './useGenericModal';
import { useT } from './useT';

/** Returns a function that reports a success: in a dialog, or in the snackbar if the cleaner has left the screen. */
export function useTellSuccess() {
  const t = useT();
  const navigation = useNavigation();
  const { openModal, closeModal } = useGenericModal();
  return (description: string, goOn?: () => void) => {
    if (!navigation.isFocused()) return showSnackbar({ type: 'success', message: description });
    const confirm = () => {
      closeModal();
      goOn?.();
    };
    openModal({
      icon: 'success',
      description,
      buttons: [{ label: t('ok'), action: confirm, textProps: { color: 'main' } }],
      close: closeModal,
    });
  };
}
