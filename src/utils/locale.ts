import { localisation } from '../platform/localisation';
import { storage } from '../platform/storage';
import { translations } from '../translations';
import { dateLocaleOf, dayjs } from './date';
import { logError } from './logError';
import { currentLocale, defaultLocale, setCurrentLocale } from './translation';

export type Locale = {
  /** Name of the translation table. */
  code: string;
  /** The language's own name. */
  display: string;
  /** The server's id of the language. */
  id: number;
};

export const DEFAULT_LOCALE: Locale = { code: defaultLocale, display: 'English', id: 1 };

export const locales: readonly Locale[] = [
  { code: 'de', display: 'Deutsch', id: 7 },
  DEFAULT_LOCALE,
  { code: 'es', display: 'Español', id: 4 },
  { code: 'fr', display: 'Français', id: 5 },
  { code: 'it', display: 'Italiano', id: 8 },
  { code: 'xbr', display: 'Português (Brasil)', id: 3 },
];

export const localeCodesToDisplayNames: Readonly<Record<string, string>> = Object.fromEntries(
  locales.map(({ code, display }) => [code, display]),
);

/** Storage key of the cleaner's choice. */
export const localeKey = 'brindlecove:locale';

export const getAvailableLocales = () => locales.filter(({ code }) => Object.hasOwn(translations, code));

export const getLocaleId = (code: string) => getAvailableLocales().find((locale) => locale.code === code)?.id ?? DEFAULT_LOCALE.id;

/** Returns the current language as the server and Day.js write it. */
export const getLocaleCode = () => (currentLocale() === 'xbr' ? 'pt-br' : currentLocale());

/** Switches the app to a language, and stores the choice. */
export async function setLocale(code: string | null | undefined): Promise<void> {
  if (!code) return;
  dayjs.locale(dateLocaleOf(code));
  setCurrentLocale(code);
  await storage.setItem(localeKey, code).catch(logError);
}

/** Switches to the device's language, whatever its region, unless one was chosen before. For links that skip the choice. */
export async function followDeviceLocale(): Promise<void> {
  if (await storage.getItem(localeKey).catch(logError)) return;
  const [language = ''] = localisation.locale().split('-');
  await setLocale(locales.find(({ code }) => dateLocaleOf(code).split('-')[0] === language)?.code);
}
