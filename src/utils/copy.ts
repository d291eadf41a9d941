import { copyText } from '../platform/clipboard';
import { showSnackbar } from './snackbar';
import { t } from './translation';

/** Puts a text on the clipboard; gives whether it is there, and tells the cleaner when it isn't. */
export async function copy(text: string): Promise<boolean> {
  const isCopied = await copyText(text).catch(() => false);
  if (!isCopied) showSnackbar({ message: t('generalError') });
  return isCopied;
}
