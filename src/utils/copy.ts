import { copyText } from '../platform/clipboard';
import { showSnackbar } from './snackbar';
import { t } from './translation';

/** Copies a text to the clipboard. Returns whether that worked, and shows a message if it didn't. */
export async function copy(text: string): Promise<boolean> {
  const isCopied = await copyText(text).catch(() => false);
  if (!isCopied) showSnackbar({ message: t('generalError') });
  return isCopied;
}
