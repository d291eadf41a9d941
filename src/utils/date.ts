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

/** The date library with all that the app needs of it. */
export { type Dayjs, dayjs };

const MINUTE = 60_000;

const dateLocales: Readonly<Record<string, string>> = { xbr: 'pt-br', el: 'en' };

/** By how many milliseconds the platform's clock is ahead of the phone's. */
let ahead = 0;

/** The platform's time, for what a wrong clock of the phone would cost the cleaner: pay, an offer, a key. All else goes by the phone's own. */
export const now = () => dayjs(Date.now() + ahead);

/** Small differences come from an answer's way: following them would put what was "now" a moment ago into the future. */
export function correctNow(milliseconds: number) {
  if (Math.abs(milliseconds - ahead) > MINUTE) ahead = milliseconds;
}

/** Of a moment only its minute counts, also on the night on which the hour on the wall comes twice. */
export const minutesBetween = (one: ConfigType, other: ConfigType) => minuteOf(other) - minuteOf(one);

const minuteOf = (moment: ConfigType) => Math.floor(dayjs(moment).valueOf() / MINUTE);

/** The date library's name for one of the app's languages. */
export const dateLocaleOf = (code: string) => dateLocales[code] ?? code;

/** The given zone, or the device's when there is none. */
export const getTimezone = (zone?: string | null) => zone || localisation.timezone();

/** A moment as clocks in the zone show it; as the device's own do without a zone, or for one that the device doesn't know. */
export function inZone(date: ConfigType, zone?: string | null): Dayjs {
  const moment = dayjs(date);
  const offset = zone ? offsetIn(zone, moment.toDate()) : undefined;
  return offset === undefined ? moment : moment.utcOffset(offset);
}

/** A date as the current language writes it, by a pattern such as those of the "dateFormats" texts; nothing where there is none. */
export function formatMomentDate(date: ConfigType, pattern: string, locale = currentLocale()) {
  const moment = dayjs(date ?? null);
  return moment.isValid() ? cleanDateFormatted(moment.locale(dateLocaleOf(locale)).format(pattern), locale) : '';
}

/** Spanish, French and Portuguese write months and weekdays small, the first two also without the dots of short names. */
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

/** What calendars write for months and weekdays in one of the app's languages; weeks start on Sunday. */
export function calendarNames(code: string) {
  const names = dayjs().locale(dateLocaleOf(code)).localeData();
  return {
    monthNames: names.months(),
    monthNamesShort: names.monthsShort(),
    dayNames: names.weekdays(),
    dayNamesShort: names.weekdaysShort(),
  };
}
