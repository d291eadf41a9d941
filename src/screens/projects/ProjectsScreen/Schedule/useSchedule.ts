import { useRef, useState } from 'react';
import { useMountEffect } from '../../../../hooks/useMountEffect';
import type { ErrorHandling } from '../../../../services/http';
import { type CalendarDays, getCalendarEvents } from '../../../../services/projectCalendar';
import { addMonth, EXTRA_DAYS } from './agendaItems';
import { monthOf, today } from './days';

/** Loads the cleaner's offers and projects by month, starting with the current one. */
export function useSchedule() {
  const [calendarItems, setCalendarItems] = useState<CalendarDays>({});
  const [failedMonths, setFailedMonths] = useState<string[]>([]);
  const lastMonth = useRef('');
  const loads = useRef(0);
  /** Number of the load that the days of each month come from. */
  const newestLoad = useRef<Record<string, number>>({});

  /** Loads the days of a month. Returns whether that worked. */
  const load = async (month: string, config?: ErrorHandling) => {
    loads.current += 1;
    const own = loads.current;
    const answer = await getCalendarEvents(Number(month.slice(5)), Number(month.slice(0, 4)), EXTRA_DAYS, config);
    if (!answer) return false;
    // On a slow connection, responses may arrive in the wrong order. Keep the days of newer responses.
    const newerMonths = Object.keys(newestLoad.current).filter((one) => Number(newestLoad.current[one]) > own);
    if (!newerMonths.includes(month)) newestLoad.current[month] = own;
    setCalendarItems((items) => {
      const newer = Object.entries(items).filter(([day]) => newerMonths.includes(monthOf(day)));
      return { ...addMonth(items, month, answer), ...Object.fromEntries(newer) };
    });
    return true;
  };

  /** Loads a month, and reloads it when the cleaner returns to it from another one. */
  const getMonthItems = async (month: string, config?: ErrorHandling) => {
    if (month === lastMonth.current) return;
    lastMonth.current = month;
    setFailedMonths((months) => months.filter((failed) => failed !== month));
    if (await load(month, config)) return;
    if (lastMonth.current === month) lastMonth.current = '';
    setFailedMonths((months) => [...months, month]);
  };

  useMountEffect(() => {
    // The empty agenda shows the failure itself. After accepting an offer or ending a job, a message would seem to be about that.
    getMonthItems(monthOf(today()), { errorHandle: false });
  });

  /**
   * Reloads the visible days in place: the month of `topDay`, and the last one loaded, which may be below it. After a failure, the days
   * stay as they were. If no days have loaded yet, tries again.
   */
  const refresh = async (topDay: string) => {
    if (Object.keys(calendarItems).length === 0) return getMonthItems(monthOf(topDay), { errorHandle: false });
    const months = new Set([monthOf(topDay), lastMonth.current].filter(Boolean));
    await Promise.all([...months].map((month) => load(month, { errorHandle: false })));
  };

  /** Whether the month of this day failed to load. Others may have loaded since. */
  const hasFailed = (day: string) => failedMonths.includes(monthOf(day));

  return { calendarItems, hasFailed, getMonthItems, refresh };
}
