import { logError } from '../utils/logError';
import { type ErrorHandling, http } from './http';
import type { CalendarEvent } from './projects';

type Id = number | string;

type Page = { total: number; currentPage: number; lastPage: number };

/** One page of the accepted projects: of all, or of those with the ids. The list itself tells of a failure. */
export async function getAssignments(page: number, ids: Id[] = []): Promise<Page & { assignments: CalendarEvent[] }> {
  const { data } = await http.get<Page & { assignments: CalendarEvent[] }>(pageUrl('assignments', page, ids), {
    answer: 'record',
    errorHandle: false,
  });
  return data;
}

/** One page of the offers that wait for an answer: of all, or of those with the ids. The list itself tells of a failure. */
export async function getProjectOffers(page: number, ids: Id[] = []): Promise<Page & { projectOffers: CalendarEvent[] }> {
  const { data } = await http.get<Page & { projectOffers: CalendarEvent[] }>(pageUrl('project-offers', page, ids), {
    answer: 'record',
    errorHandle: false,
  });
  return data;
}

const pageUrl = (list: string, page: number, ids: Id[]) =>
  `/api/3.0/contractors/calendar/${list}?page=${page}${ids.map((id) => `&ids[]=${encodeURIComponent(id)}`).join('')}`;

/** The events of each day, by "YYYY-MM-DD". */
export type CalendarDays = Record<string, CalendarEvent[]>;

/** The events of a month (1 to 12) and of the days around it; nothing when they can't be loaded. */
export async function getCalendarEvents(
  month: number,
  year: number,
  extraDays: number,
  config?: ErrorHandling,
): Promise<CalendarDays | undefined> {
  try {
    const { data } = await http.get<CalendarDays>('/api/3.0/contractors/calendar/events', {
      answer: 'record',
      params: { month, year, extraDays },
      ...config,
    });
    return data;
  } catch (error) {
    logError(error);
    return undefined;
  }
}
