import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { changeApplication } from '../../../actions/application';
import { useT } from '../../../hooks/useT';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';
import { readRequestError } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';

/** Sends what a step has collected, once at a time, and tells the cleaner how it went. `send` gives the good news, if there is any. */
export function useStepSave() {
  const t = useT();
  const [isSaving, setIsSaving] = useState(false);
  // The second tap of two quick ones comes before anything is drawn.
  const isUnderWay = useRef(false);

  const save = async (send: () => Promise<string | undefined>): Promise<boolean> => {
    if (isUnderWay.current) return false;
    isUnderWay.current = true;
    // What is typed on would not be sent.
    Keyboard.dismiss();
    setIsSaving(true);
    try {
      const message = await changeApplication(send);
      deviceEvents.emit('ApplicationStepSaved');
      if (message) showSnackbar({ type: 'success', message });
      return true;
    } catch (error) {
      logError(error);
      showSnackbar({ message: readRequestError(error)?.message ?? t('generalError') });
      return false;
    } finally {
      isUnderWay.current = false;
      setIsSaving(false);
    }
  };

  return { isSaving, save };
}
