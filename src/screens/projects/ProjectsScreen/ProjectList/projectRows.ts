import type { CalendarEvent } from '../../../../services/projects';
import { dayjs } from '../../../../utils/date';

/** Project in a list. With `opensDay`, its day is shown above it. */
export type ProjectRow = { event: CalendarEvent; start: number; day: number; opensDay: boolean };

/** Adds the next page to the rows. Unchanged rows stay the same objects, so that they don't render again. */
export function addProjects(rows: readonly ProjectRow[], events: readonly CalendarEvent[]): ProjectRow[] {
  // Pages shift when an offer is answered elsewhere, so they may repeat a project.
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
