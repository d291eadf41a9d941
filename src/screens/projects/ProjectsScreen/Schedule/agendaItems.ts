import { replaceEqualDeep } from '@tanstack/react-query';
import type { CalendarDays } from '../../../../services/projectCalendar';
import type { CalendarEvent } from '../../../../services/projects';
import { addDays, daysFrom, daysOfMonth } from './days';

/** Number of days before and after a month that are loaded with it. */
export const EXTRA_DAYS = 6;

/** Adds the days of a month that has loaded. Days without an entry haven't loaded yet. */
export function addMonth(items: CalendarDays, month: string, answer: CalendarDays): CalendarDays {
  const covered = daysFrom(addDays(`${month}-01`, -EXTRA_DAYS), daysOfMonth(month).length + 2 * EXTRA_DAYS);
  const arrived: CalendarDays = { ...Object.fromEntries(covered.map((day) => [day, []])), ...answer };
  // Unchanged projects stay the same objects, so that they don't render again.
  const shared = Object.entries(arrived).map(([day, events]) => [day, replaceEqualDeep(items[day], events)]);
  return { ...items, ...Object.fromEntries(shared) };
}

/** Heading of a day, or one of its projects. */
export type AgendaRow = { day: string; event?: CalendarEvent; isEmptyDay?: boolean };

/** Returns the rows of all loaded days around the given one, up to the first gap on each side. */
export function agendaRows(items: CalendarDays, around: string): AgendaRow[] {
  if (!items[around]) return [];
  let day = around;
  while (items[addDays(day, -1)]) day = addDays(day, -1);
  const rows: AgendaRow[] = [];
  for (let events = items[day]; events; events = items[day]) {
    rows.push({ day, isEmptyDay: events.length === 0 }, ...events.map((event) => ({ day, event })));
    day = addDays(day, 1);
  }
  return rows;
}
