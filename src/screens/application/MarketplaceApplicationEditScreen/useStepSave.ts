import { Keyboard } from 'react-native';
import { changeApplication } from '../../../actions/application';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';
import { readRequestError } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';

/** Sends what a step has collected, once at a time, and tells the cleaner how it went. `send` gives the good news, if there is any. */
export function useStepSave() {
  const t = useT();
  const [isSaving, whileSaving] = useSending();

  const tell = async (send: () => Promise<string | undefined>) => {
    // What is typed on would not be sent.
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

  return { isSaving, save: (send: () => Promise<string | undefined>) => whileSaving(() => tell(send)) };
}
