import type { CalendarEvent } from '../../../../services/projects';
import { addProjects } from './projectRows';

const event = (projectId: number, projectStart: string) => ({ projectId, projectStart }) as CalendarEvent;

const [early, alsoEarly, late, nextDay] = [
  event(1, '2025-03-05T09:00'),
  event(2, '2025-03-05T09:00'),
  event(3, '2025-03-05T14:00'),
  event(4, '2025-03-06T08:00'),
] as const;

test('all projects with the earliest start show their day', () => {
  const rows = addProjects([], [early, alsoEarly, late, nextDay]);
  expect(rows.map(({ opensDay }) => opensDay)).toEqual([true, true, false, true]);
});

test('a page can continue a day, and repeated projects are skipped', () => {
  const first = addProjects([], [nextDay, late]);
  const both = addProjects(first, [late, early]);
  expect(both.map((row) => [row.event.projectId, row.opensDay])).toEqual([
    [4, true],
    [3, false],
    [1, true],
  ]);
  expect(both[0]).toBe(first[0]);
});
