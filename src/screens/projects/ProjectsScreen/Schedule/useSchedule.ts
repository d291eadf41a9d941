import { useRef, useState } from 'react';
import { useMountEffect } from '../../../../hooks/useMountEffect';
import { type CalendarDays, getCalendarEvents } from '../../../../services/projectCalendar';
import { addMonth, EXTRA_DAYS } from './agendaItems';
import { monthOf, today } from './days';

export type LoadState = 'loading' | 'failed' | 'ready';

/** The cleaner's days: the current month at first, and every other one that is asked for. */
export function useSchedule() {
  const [calendarItems, setCalendarItems] = useState<CalendarDays>({});
  const [state, setState] = useState<LoadState>('loading');
  const lastMonth = useRef('');

  /** A month is loaded again when one comes back to it from another. */
  const getMonthItems = async (month: string) => {
    if (month === lastMonth.current) return;
    lastMonth.current = month;
    setState('loading');
    const answer = await getCalendarEvents(Number(month.slice(5)), Number(month.slice(0, 4)), EXTRA_DAYS);
    if (answer) setCalendarItems((items) => addMonth(items, month, answer));
    else lastMonth.current = '';
    setState(answer ? 'ready' : 'failed');
  };

  useMountEffect(() => {
    getMonthItems(monthOf(today()));
  });

  return { calendarItems, state, getMonthItems };
}
