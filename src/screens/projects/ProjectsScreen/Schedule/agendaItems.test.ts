import type { CalendarEvent } from '../../../../services/projects';
import { addMonth, agendaRows } from './agendaItems';

const event = (projectId: number) => ({ projectId, badges: ['paid'] }) as CalendarEvent;

test('a month includes the days around it', () => {
  const days = Object.keys(addMonth({}, '2025-03', {})).sort();
  expect([days[0], days.at(-1), days.length]).toEqual(['2025-02-23', '2025-04-06', 43]);
});

test('a reloaded month drops missing projects and keeps unchanged ones', () => {
  const before = addMonth({}, '2025-03', { '2025-03-05': [event(1)], '2025-03-06': [event(2)] });
  const after = addMonth(before, '2025-03', { '2025-03-05': [event(1), event(3)] });
  expect(after['2025-03-05']?.[0]).toBe(before['2025-03-05']?.[0]);
  expect(after['2025-03-06']).toEqual([]);
});

test('the agenda ends where the loaded days have a gap', () => {
  const march = addMonth({}, '2025-03', { '2025-03-05': [event(1), event(2)] });
  const items = addMonth(march, '2025-12', {});
  const rows = agendaRows(items, '2025-03-05');
  expect([rows[0]?.day, rows.at(-1)?.day, rows.length]).toEqual(['2025-02-23', '2025-04-06', 45]);
  expect(rows.filter(({ day }) => day === '2025-03-05').map((row) => row.event?.projectId)).toEqual([undefined, 1, 2]);
  expect(agendaRows(items, '2025-06-01')).toEqual([]);
});
