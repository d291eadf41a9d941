import { getDaysInMonth, getWeekDaysInitials } from '../../date';

/** Label of a weekday, a day, or an empty cell before the first or after the last day. */
export type CalendarCell = string | Date | undefined;

/** Returns the rows of a month: the labels of the weekdays, then the weeks. */
export function generateCalendarMatrix(date: Date, locale: string): CalendarCell[][] {
  const [year, month] = [date.getFullYear(), date.getMonth()];
  const daysInMonth = getDaysInMonth(year, month);
  const daysBefore = new Date(year, month).getDay();

  const weeks = Array.from({ length: Math.ceil((daysBefore + daysInMonth) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const day = week * 7 + weekday - daysBefore + 1;
      return day >= 1 && day <= daysInMonth ? new Date(year, month, day) : undefined;
    }),
  );
  return [getWeekDaysInitials(locale), ...weeks];
}
