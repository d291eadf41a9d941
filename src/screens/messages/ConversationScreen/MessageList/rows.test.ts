import type { LocalMessage } from 'stream-chat';
import type { QueuedMessage } from '../../../../services/chat';
import { chatRows, isDay, keyOf } from './rows';

const at = (day: number, hour: number) => new Date(2026, 4, day, hour);
const message = (id: string, created_at: Date, customId?: string) => ({ id, created_at, customId }) as LocalMessage;
const queued = (customId: string, createdAt: Date) => ({ customId, createdAt, streamMessage: {} }) as QueuedMessage;
const shown = (rows: ReturnType<typeof chatRows>) => rows.map((row) => (isDay(row) ? row.day.getDate() : keyOf(row)));

test('messages stand by time under their days; a delivered one takes the place and key of its queued copy', () => {
  const messages = [message('m1', at(3, 23)), message('m2', at(4, 0)), message('m3', at(4, 9))];
  const waiting = [queued('own', at(4, 8)), queued('next', at(5, 1))];
  const before = chatRows(messages, waiting, false);
  expect(shown(before)).toEqual([3, 'm1', 4, 'm2', 'own', 'm3', 5, 'next']);

  const after = chatRows([...messages, message('m4', at(4, 10), 'own')], waiting, true);
  expect(shown(after)).toEqual(['beginning', 3, 'm1', 4, 'm2', 'm3', 'own', 5, 'next']);
  expect(after[2]).toBe(before[1]);
});
