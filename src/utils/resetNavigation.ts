import { localisation } from '../platform/localisation';
import { storage } from '../platform/storage';
import { translations } from '../translations';
import { localeKey } from './locale';
import { logError } from './logError';
import { setCurrentLocale } from './translation';

/**
 * Restores the last language. Without one, uses the device's if its code has no region ("de", but not "de-DE"). Always calls `done`,
 * because the start waits for it.
 */
export async function resetNavigation(done?: () => void): Promise<void> {
  const stored = await storage.getItem(localeKey).catch(logError);
  const code = stored || localisation.locale();
  if (Object.hasOwn(translations, code)) setCurrentLocale(code);
  done?.();
}
