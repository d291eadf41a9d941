import { logError } from '../utils/logError';
import { showSnackbar } from '../utils/snackbar';
import { useCloseScreen } from './useCloseScreen';
import { useSending } from './useSending';

type SaveForm = {
  success: string;
  failure: string;
  /** Called once the form has closed, after a save or by `close` (mostly "Cancel"), unless the cleaner has left it before. */
  leadOn?: () => void;
};

/** Sends a form, reports whether that worked, and closes the form. After a failure, it stays open. */
export function useSaveForm({ success, failure, leadOn }: SaveForm) {
  const closeScreen = useCloseScreen();
  const [isSaving, whileSaving] = useSending();
  const close = () => closeScreen(leadOn);

  const save = (send: () => Promise<unknown>) =>
    whileSaving(async () => {
      try {
        await send();
        showSnackbar({ type: 'success', message: success });
        close();
      } catch (error) {
        logError(error);
        showSnackbar({ type: 'error', message: failure });
      }
    });
  return { isSaving, save, close };
}
