import { dayjs } from './dayjs';

/** Starts with Sunday. */
export const getWeekDaysInitials = (locale: string) =>
  Array.from({ length: 7 }, (_, day) => format(firstOf2023(0, day), locale, 'ddd').charAt(0).toUpperCase());

export const getMonthsLong = (locale: string) => months(locale, 'MMMM');

export const getMonthsShort = (locale: string) => months(locale, 'MMM');

export const getDaysInMonth = (year: number, month: number) => dayjs(new Date(year, month)).daysInMonth();

const months = (locale: string, pattern: string) => Array.from({ length: 12 }, (_, month) => format(firstOf2023(month), locale, pattern));

/** The year 2023 starts on a Sunday. */
const firstOf2023 = (month: number, daysLater = 0) => new Date(2023, month, 1 + daysLater);

const format = (date: Date, locale: string, pattern: string) => dayjs(date).locale(locale).format(pattern);
