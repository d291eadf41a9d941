import type { LocalMessage } from 'stream-chat';
import type { QueuedMessage } from '../../../../services/chat';
import { chatRows, isDay, keyOf, toShownMessage } from './rows';

const at = (day: number, hour: number) => new Date(2026, 4, day, hour);
const message = (id: string, created_at: Date, customId?: string) => ({ id, created_at, customId }) as LocalMessage;
const queued = (customId: string, follows: string, createdAt = at(4, 8)) =>
  ({ customId, follows, createdAt, streamMessage: {} }) as QueuedMessage;
const shown = (rows: ReturnType<typeof chatRows>) => rows.map((row) => (isDay(row) ? row.day.getDate() : keyOf(row)));

test('messages are grouped by day, and a queued message keeps its place and key when it is sent', () => {
  const messages = [message('m1', at(3, 23)), message('m2', at(4, 0)), message('m3', at(4, 9))];
  // The phone's clock is slow, so `own` seems older than the messages before it.
  const waiting = [queued('failed', 'm2'), queued('own', 'm3', at(3, 1)), queued('next', 'own', at(5, 1))];
  const before = chatRows(messages, waiting, false);
  expect(shown(before)).toEqual([3, 'm1', 4, 'm2', 'failed', 'm3', 'own', 5, 'next']);

  const after = chatRows([...messages, message('m4', at(4, 10), 'own'), message('m5', at(4, 11))], waiting, true);
  expect(shown(after)).toEqual(['beginning', 3, 'm1', 4, 'm2', 'failed', 'm3', 'own', 5, 'next', 'm5']);
  expect(after[2]).toBe(before[1]);
});

test('if the message before a queued one is gone, the time decides', () => {
  const messages = [message('m1', at(4, 1)), message('m2', at(4, 3))];
  const waiting = [queued('late', 'blocked', at(4, 4)), queued('next', 'late', at(4, 1)), queued('early', 'blocked', at(4, 0))];
  expect(shown(chatRows(messages, waiting, false))).toEqual([4, 'early', 'm1', 'm2', 'late', 'next']);
});

test.each([
  ['from the other user has text and attachments', { user: { id: '9' } }, 'Hello', 1],
  ['with a link has no attachment for its preview', { attachments: [{ type: 'image', og_scrape_url: 'https://example.com' }] }, 'Hello', 0],
  ['that was deleted has no text or attachments', { type: 'deleted' }, '', 0],
])('a message %s', (_, more, text, count) => {
  const shownMessage = toShownMessage(
    { ...message('m1', at(3, 23)), text: 'Hello', attachments: [{ type: 'image' }], ...more } as LocalMessage,
    [],
  );
  expect(shownMessage).toMatchObject({ text, attachments: { length: count } });
});
