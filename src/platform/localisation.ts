import { getCalendars, getLocales } from 'expo-localization';

/** Settings of the device, which may differ from the app's language. */
export const localisation = {
  /** Language and region, e.g. "pt-BR". */
  locale: (): string => getLocales()[0].languageTag,
  timezone: (): string => getCalendars()[0].timeZone ?? 'UTC',
};
