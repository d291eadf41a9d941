import { offsetIn } from '@brcv/brindlecove-shared-react/date';
import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration from 'dayjs/plugin/duration';
import isBetween from 'dayjs/plugin/isBetween';
import isoWeek from 'dayjs/plugin/isoWeek';
import isSameOrAfter from 'dayjs/plugin/isSameOrAfter';
import isSameOrBefore from 'dayjs/plugin/isSameOrBefore';
import localeData from 'dayjs/plugin/localeData';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import 'dayjs/locale/de';
import 'dayjs/locale/es';
import 'dayjs/locale/fr';
import 'dayjs/locale/it';
import 'dayjs/locale/pt-br';
import { localisation } from '../platform/localisation';
import { currentLocale } from './translation';

dayjs.extend(utc);
dayjs.extend(timezone);
dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);
dayjs.extend(localeData);
dayjs.extend(advancedFormat);
dayjs.extend(relativeTime);
dayjs.extend(duration);
dayjs.extend(isoWeek);
dayjs.extend(isBetween);
dayjs.extend(isSameOrAfter);
dayjs.extend(isSameOrBefore);

/** Day.js with the plugins and languages that the app needs. */
export { type Dayjs, dayjs };

const MINUTE = 60_000;

const dateLocales: Readonly<Record<string, string>> = { xbr: 'pt-br', el: 'en' };

/** How many milliseconds the server's clock is ahead of the device's. */
let ahead = 0;

/**
 * Returns the server's time. Use it only where a wrong device clock would cost the cleaner pay, an offer or a key. A component needs
 * `now(useNow())`, because the React Compiler would keep the first result of `now()`.
 */
export const now = (deviceTime = Date.now()) => dayjs(deviceTime + ahead);

/** Sets `ahead`. Ignores changes of up to a minute: they come from response times, and could move a recent "now" into the future. */
export function correctNow(milliseconds: number) {
  if (Math.abs(milliseconds - ahead) > MINUTE) ahead = milliseconds;
}

/** Returns the difference in whole minutes, ignoring seconds. Also correct in the night when clocks are set back. */
export const minutesBetween = (one: ConfigType, other: ConfigType) => minuteOf(other) - minuteOf(one);

const minuteOf = (moment: ConfigType) => Math.floor(dayjs(moment).valueOf() / MINUTE);

/** Returns the name that Day.js uses for a language of the app. */
export const dateLocaleOf = (code: string) => dateLocales[code] ?? code;

export const getTimezone = (zone?: string | null) => zone || localisation.timezone();

/** Returns a moment in a time zone. Without a zone, or if the device doesn't know it, uses the device's own. */
export function inZone(date: ConfigType, zone?: string | null): Dayjs {
  const moment = dayjs(date);
  const offset = zone ? offsetIn(zone, moment.toDate()) : undefined;
  return offset === undefined ? moment : moment.utcOffset(offset);
}

/** Formats a date in the current language, with a pattern such as the "dateFormats" texts. Returns an empty string if there is no date. */
export function formatMomentDate(date: ConfigType, pattern: string, locale = currentLocale()) {
  const moment = dayjs(date ?? null);
  return moment.isValid() ? cleanDateFormatted(moment.locale(dateLocaleOf(locale)).format(pattern), locale) : '';
}

/** Spanish, French and Portuguese write months and weekdays in lower case. Spanish and French also omit the dots of abbreviations. */
export function cleanDateFormatted(text: string, locale = currentLocale()) {
  const clean = cleaners[locale];
  return clean ? clean(text) : text;
}

const withoutDots = (text: string) => text.replaceAll('.', '').toLowerCase();

const cleaners: Readonly<Record<string, (text: string) => string>> = {
  es: withoutDots,
  fr: withoutDots,
  xbr: (text) => text.toLowerCase(),
};

/** Returns the names of months and weekdays for calendars. Weeks start on Sunday. */
export function calendarNames(code: string) {
  const names = dayjs().locale(dateLocaleOf(code)).localeData();
  return {
    monthNames: names.months(),
    monthNamesShort: names.monthsShort(),
    dayNames: names.weekdays(),
    dayNamesShort: names.weekdaysShort(),
  };
}
