import { dayjs } from './dayjs';

export type DateFormats = { date: string; time: string };

type Patterns = DateFormats & { /** The locale writes short months with a full stop that the date does without. */ removeDot?: boolean };

const defaultPatterns: Patterns = { date: 'MMM DD, YYYY', time: 'h:mm A' };

const patterns: Record<string, Patterns> = {
  es: { date: 'DD MMM YYYY', time: 'HH:mm', removeDot: true },
  fr: { date: '[le] DD MMM YYYY', time: 'HH[h]mm', removeDot: true },
  de: { date: 'DD. MMM YYYY', time: 'HH:mm' },
  it: { date: 'DD MMM YYYY', time: 'HH[h]mm' },
  'pt-br': { date: 'DD [de] MMM [de] YYYY', time: 'HH[h]mm' },
};

const patternsOf = (locale: string) => patterns[locale] ?? defaultPatterns;

/** The date and the time as a reader of that language expects them. The date library keeps that language from then on. */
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

/** A language that writes times with AM and PM chooses them on such a clock too. */
export const getPreferredTimeFormatByLocale = (locale: string): TimeFormat => (patternsOf(locale).time.endsWith('A') ? 'AM-PM' : '24h');
