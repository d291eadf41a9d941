import { dayjs } from '../../../../utils/date';

/** Days are strings ("2025-03-05"), and so are months ("2025-03"), because time zones and daylight saving time don't affect them. */

const A_DAY = 86_400_000;

const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);

/** Returns the day in the device's time zone, for the current or another time. */
export const today = (now?: number) => dayjs(now).format('YYYY-MM-DD');

export const monthOf = (day: string) => day.slice(0, 7);

export const addDays = (day: string, count: number) => toDay(Date.parse(day) + count * A_DAY);

export const addMonths = (month: string, count: number) => {
  const [year, number] = month.split('-').map(Number) as [number, number];
  return monthOf(toDay(Date.UTC(year, number - 1 + count)));
};

export const daysFrom = (first: string, count: number) => Array.from({ length: count }, (_, i) => addDays(first, i));

export const daysOfMonth = (month: string) => {
  const first = `${month}-01`;
  return daysFrom(first, (Date.parse(`${addMonths(month, 1)}-01`) - Date.parse(first)) / A_DAY);
};

/** Returns the first day of the week that contains `day`. Weeks start on Sunday (0) or Monday (1). */
export const startOfWeek = (day: string, firstDayOfWeek: number) => addDays(day, -((new Date(day).getUTCDay() - firstDayOfWeek + 7) % 7));
