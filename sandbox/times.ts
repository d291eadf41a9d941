import { intlLocale } from './language';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const formatters = new Map<string, Intl.DateTimeFormat>();

function format(time: string | number, zone: string, locale: string, options: Intl.DateTimeFormatOptions) {
  const key = JSON.stringify([zone, locale, options]);
  const known = formatters.get(key) ?? new Intl.DateTimeFormat(locale, { ...options, timeZone: zone });
  formatters.set(key, known);
  return known.format(new Date(time)).replace(/\u202f/g, ' ');
}

/** Formats a time in UTC, to the second. */
export const utcText = (time: number) => `${new Date(time).toISOString().slice(0, 19)}Z`;

/** Returns a date in a time zone: "2026-03-05". */
export const dayOf = (time: string | number, zone: string) => format(time, zone, 'sv-SE', { dateStyle: 'short' });

/** Dates and times in the cleaner's language and in a time zone: "9:00 AM", "Mar 5", "Mar 5 (Thu)", "Thu, Mar 5". */
export const clockOf = (time: string, zone: string, locale = intlLocale()) => format(time, zone, locale, { timeStyle: 'short' });
export const monthDayOf = (time: string, zone: string) => format(time, zone, intlLocale(), { month: 'short', day: 'numeric' });
export const shortDateOf = (time: string, zone: string) =>
  `${monthDayOf(time, zone)} (${format(time, zone, intlLocale(), { weekday: 'short' })})`;
export const longDateOf = (time: string, zone: string) =>
  format(time, zone, intlLocale(), { weekday: 'short', month: 'short', day: 'numeric' });

/** Returns the day of the week in the cleaner's language: "Thursday". */
export const weekdayOf = (time: string) => format(time, 'UTC', intlLocale(), { weekday: 'long' });

/** Returns a date in the cleaner's language: "Mar 5, 2026". */
export const dateWithYear = (time: string) => format(time, 'UTC', intlLocale(), { dateStyle: 'medium' });

/** Returns the time at which clocks in a zone show `clock`, some days from today. */
export function at(days: number, clock: string, zone: string) {
  const wall = Date.parse(`${dayOf(Date.now(), zone)}T${clock}:00Z`) + days * DAY;
  const shown = format(wall, zone, 'sv-SE', { dateStyle: 'short', timeStyle: 'medium' });
  return utcText(wall - (Date.parse(`${shown.replace(' ', 'T')}Z`) - wall));
}
