import { Keyboard } from 'react-native';
import { changeApplication } from '../../../actions/application';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';
import { readRequestError } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';

/**
 * Saves a step and shows the result in a snackbar. `send` may return a success message. Further calls are ignored while one is in flight.
 */
export function useStepSave() {
  const t = useT();
  const [isSaving, whileSaving] = useSending();

  const sendAndReport = async (send: () => Promise<string | undefined>) => {
    // Close the keyboard, because text typed from now on wouldn't be sent.
    Keyboard.dismiss();
    try {
      const message = await changeApplication(send);
      deviceEvents.emit('ApplicationStepSaved');
      if (message) showSnackbar({ type: 'success', message });
      return true;
    } catch (error) {
      logError(error);
      showSnackbar({ message: readRequestError(error)?.message ?? t('generalError') });
      return false;
    }
  };

  return { isSaving, save: (send: () => Promise<string | undefined>) => whileSaving(() => sendAndReport(send)) };
}
