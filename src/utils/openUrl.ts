import { links } from '../platform/links';
import { logError } from './logError';
import { t } from './translation';

/** Opens an address in the matching app. Returns whether that worked, and shows a message if it didn't. */
export async function openUrl(address: string): Promise<boolean> {
  try {
    await links.open(address);
    return true;
  } catch {
    // The original error contains the address, which may sign in anybody who has it.
    logError(new Error('No app for an address'), { userMessage: t('generalError') });
    return false;
  }
}
