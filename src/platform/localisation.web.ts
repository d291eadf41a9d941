/** What the browser is set to, whatever language the app shows. */
export const localisation = {
  /** Language and region, such as "pt-BR". */
  locale: (): string => navigator.language,
  timezone: (): string => Intl.DateTimeFormat().resolvedOptions().timeZone ?? 'UTC',
};
