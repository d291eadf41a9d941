import { useRef, useState } from 'react';
import { useMountEffect } from '../../../../hooks/useMountEffect';
import type { ErrorHandling } from '../../../../services/http';
import { type CalendarDays, getCalendarEvents } from '../../../../services/projectCalendar';
import { addMonth, EXTRA_DAYS } from './agendaItems';
import { monthOf, today } from './days';

/** The cleaner's days: the current month at first, and every other one that is asked for. */
export function useSchedule() {
  const [calendarItems, setCalendarItems] = useState<CalendarDays>({});
  const [failedMonths, setFailedMonths] = useState<string[]>([]);
  const lastMonth = useRef('');
  const loads = useRef(0);
  /** Which load each month's days are from. */
  const newestLoad = useRef<Record<string, number>>({});

  /** Loads a month's days, and gives whether they came. */
  const load = async (month: string, config?: ErrorHandling) => {
    loads.current += 1;
    const own = loads.current;
    const answer = await getCalendarEvents(Number(month.slice(5)), Number(month.slice(0, 4)), EXTRA_DAYS, config);
    if (!answer) return false;
    // On a bad connection what was asked for first may come last, and know less.
    const newerMonths = Object.keys(newestLoad.current).filter((one) => Number(newestLoad.current[one]) > own);
    if (!newerMonths.includes(month)) newestLoad.current[month] = own;
    setCalendarItems((items) => {
      const newer = Object.entries(items).filter(([day]) => newerMonths.includes(monthOf(day)));
      return { ...addMonth(items, month, answer), ...Object.fromEntries(newer) };
    });
    return true;
  };

  /** A month is loaded again when one comes back to it from another. */
  const getMonthItems = async (month: string, config?: ErrorHandling) => {
    if (month === lastMonth.current) return;
    lastMonth.current = month;
    setFailedMonths((months) => months.filter((failed) => failed !== month));
    if (await load(month, config)) return;
    if (lastMonth.current === month) lastMonth.current = '';
    setFailedMonths((months) => [...months, month]);
  };

  useMountEffect(() => {
    // The empty agenda itself tells of a failure. After an offer's acceptance or a job's end a message would seem to be about that.
    getMonthItems(monthOf(today()), { errorHandle: false });
  });

  /**
   * What shows from a day on, in its place: below its month another one may have been loaded. What can't be loaded stays as it was;
   * an agenda that didn't come at all is asked for once more.
   */
  const refresh = async (topDay: string) => {
    if (Object.keys(calendarItems).length === 0) return getMonthItems(monthOf(topDay), { errorHandle: false });
    const months = new Set([monthOf(topDay), lastMonth.current].filter(Boolean));
    await Promise.all([...months].map((month) => load(month, { errorHandle: false })));
  };

  /** Whether the month of a day didn't come. Another one may have come since. */
  const hasFailed = (day: string) => failedMonths.includes(monthOf(day));

  return { calendarItems, hasFailed, getMonthItems, refresh };
}
