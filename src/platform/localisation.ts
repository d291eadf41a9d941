import { getCalendars, getLocales } from 'expo-localization';

/** What the device is set to, whatever language the app shows. */
export const localisation = {
  /** Language and region, such as "pt-BR". */
  locale: (): string => getLocales()[0].languageTag,
  timezone: (): string => getCalendars()[0].timeZone ?? 'UTC',
};
