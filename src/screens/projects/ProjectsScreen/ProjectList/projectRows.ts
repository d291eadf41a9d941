import type { CalendarEvent } from '../../../../services/projects';
import { dayjs } from '../../../../utils/date';

/** A project in a list, and whether its day is to be named above it. */
export type ProjectRow = { event: CalendarEvent; start: number; day: number; opensDay: boolean };

/** The rows with the next page behind them. A row that stays the same stays itself, so that nothing is drawn again. */
export function addProjects(rows: readonly ProjectRow[], events: readonly CalendarEvent[]): ProjectRow[] {
  // The pages move when an offer is answered elsewhere: they may repeat a project.
  const byProject = new Map([...rows, ...events.map(toRow)].map((row) => [row.event.projectId, row]));
  const all = [...byProject.values()];

  const firstStarts = new Map<number, number>();
  for (const { day, start } of all) firstStarts.set(day, Math.min(start, firstStarts.get(day) ?? start));
  return all.map((row) => {
    const opensDay = row.start === firstStarts.get(row.day);
    return row.opensDay === opensDay ? row : { ...row, opensDay };
  });
}

function toRow(event: CalendarEvent): ProjectRow {
  const start = dayjs(event.projectStart);
  return { event, start: start.valueOf(), day: start.startOf('day').valueOf(), opensDay: false };
}
