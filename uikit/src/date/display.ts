import { dayjs } from './dayjs';

export type DateFormats = { date: string; time: string };

type Patterns = DateFormats & { /** Whether to remove the full stop after short months. */ removeDot?: boolean };

const defaultPatterns: Patterns = { date: 'MMM DD, YYYY', time: 'h:mm A' };

const patterns: Record<string, Patterns> = {
  es: { date: 'DD MMM YYYY', time: 'HH:mm', removeDot: true },
  fr: { date: '[le] DD MMM YYYY', time: 'HH[h]mm', removeDot: true },
  de: { date: 'DD. MMM YYYY', time: 'HH:mm' },
  it: { date: 'DD MMM YYYY', time: 'HH[h]mm' },
  'pt-br': { date: 'DD [de] MMM [de] YYYY', time: 'HH[h]mm' },
};

const patternsOf = (locale: string) => patterns[locale] ?? defaultPatterns;

/** Formats a date and its time for a language. Also sets the global language of dayjs. */
export function formatDateToDisplay(locale: string, usesMilitaryTime: boolean, date: Date, formats?: DateFormats) {
  dayjs.locale(locale);
  const { date: datePattern, time: timePattern, removeDot }: Patterns = formats ?? patternsOf(locale);
  const dateText = dayjs(date).format(datePattern);
  return {
    date: removeDot ? dateText.replace('.', '') : dateText,
    time: dayjs(date).format(usesMilitaryTime ? 'HH:mm' : timePattern),
  };
}

export type TimeFormat = 'AM-PM' | '24h';

/** Languages that write times with AM and PM also use a 12-hour picker. */
export const getPreferredTimeFormatByLocale = (locale: string): TimeFormat => (patternsOf(locale).time.endsWith('A') ? 'AM-PM' : '24h');
