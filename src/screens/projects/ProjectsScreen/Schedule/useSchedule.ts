import { useRef, useState } from 'react';
import { useMountEffect } from '../../../../hooks/useMountEffect';
import { type CalendarDays, getCalendarEvents } from '../../../../services/projectCalendar';
import { addMonth, EXTRA_DAYS } from './agendaItems';
import { monthOf, today } from './days';

/** The cleaner's days: the current month at first, and every other one that is asked for. */
export function useSchedule() {
  const [calendarItems, setCalendarItems] = useState<CalendarDays>({});
  const [hasFailed, setHasFailed] = useState(false);
  const lastMonth = useRef('');

  /** A month is loaded again when one comes back to it from another. */
  const getMonthItems = async (month: string) => {
    if (month === lastMonth.current) return;
    lastMonth.current = month;
    setHasFailed(false);
    const answer = await getCalendarEvents(Number(month.slice(5)), Number(month.slice(0, 4)), EXTRA_DAYS);
    if (answer) setCalendarItems((items) => addMonth(items, month, answer));
    else lastMonth.current = '';
    setHasFailed(!answer);
  };

  useMountEffect(() => {
    getMonthItems(monthOf(today()));
  });

  return { calendarItems, hasFailed, getMonthItems };
}
