import { logError } from '../utils/logError';
import { type ErrorHandling, http } from './http';
import type { CalendarEvent } from './projects';

type Id = number | string;

type Page = { total: number; currentPage: number; lastPage: number };

/** Returns one page of the accepted projects: all, or those with these ids. The list itself shows failures. */
export async function getAssignments(page: number, ids: Id[] = []): Promise<Page & { assignments: CalendarEvent[] }> {
  const { data } = await http.get<Page & { assignments?: CalendarEvent[] | null }>(pageUrl('assignments', page, ids), {
    answer: 'record',
    errorHandle: false,
  });
  return { ...data, assignments: data.assignments ?? [] };
}

/** Like `getAssignments`, for offers that the cleaner hasn't answered. */
export async function getProjectOffers(page: number, ids: Id[] = []): Promise<Page & { projectOffers: CalendarEvent[] }> {
  const { data } = await http.get<Page & { projectOffers?: CalendarEvent[] | null }>(pageUrl('project-offers', page, ids), {
    answer: 'record',
    errorHandle: false,
  });
  return { ...data, projectOffers: data.projectOffers ?? [] };
}

const pageUrl = (list: string, page: number, ids: Id[]) =>
  `/api/3.0/contractors/calendar/${list}?page=${page}${ids.map((id) => `&ids[]=${encodeURIComponent(id)}`).join('')}`;

/** Events by day, as "YYYY-MM-DD". */
export type CalendarDays = Record<string, CalendarEvent[]>;

/** Returns the events of a month (1 to 12) and of the days around it, or undefined if they can't be loaded. */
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
