import { links } from '../platform/links';
import { logError } from './logError';
import { t } from './translation';

/** Opens an address in the phone's app for it; gives whether that was possible, and tells the cleaner when it wasn't. */
export async function openUrl(address: string): Promise<boolean> {
  try {
    await links.open(address);
    return true;
  } catch {
    // Its own words would tell the address, which may sign in whoever has it.
    logError(new Error('No app for an address'), { userMessage: t('generalError') });
    return false;
  }
}
