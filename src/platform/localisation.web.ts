/**
 * Takes the language and the time zone from the browser, or UTC if it names no zone.
 */
export const localisation = {
  locale: (): string => navigator.language,
  timezone: (): string => Intl.DateTimeFormat().resolvedOptions().timeZone ?? 'UTC',
};
