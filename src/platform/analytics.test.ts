/*
 * Identifies two users in turn against a faked `fetch` and checks the batch that the client sends:
 * traits add up for the same user, but start empty for the next one.
 */
import { startAnalytics } from './analytics';

jest.mock('uuid', () => ({ v4: () => 'an-id' }));

test("the analytics service doesn't get a cleaner's data with the ID of the next one", async () => {
  jest.useFakeTimers();
  for (const level of ['info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  const request = jest.fn(async (_url: string, _options: { body?: string }) => ({
    ok: true,
    status: 200,
    json: async () => ({ integrations: { 'Segment.io': {} } }),
  }));
  Object.assign(globalThis, { fetch: request });

  const { identify } = startAnalytics('key');
  for (const [id, traits] of [
    ['7', { email: 'ana@example.com' }],
    ['7', { plan: 'free' }],
    ['8', { plan: 'pro' }],
  ] as const) {
    // Gives the client time to start, and later lets the previous `identify` finish, including its
    // wait for `reset`.
    await jest.advanceTimersByTimeAsync(1000);
    identify(id, traits);
  }
  // Events are sent every 30 seconds.
  await jest.advanceTimersByTimeAsync(30_000);
  const { batch } = JSON.parse(request.mock.lastCall?.[1].body ?? '{}');
  expect(batch).toMatchObject([{ userId: '7' }, { traits: { email: 'ana@example.com', plan: 'free' } }, { userId: '8' }]);
  // `toEqual` is exact, so a leftover `email` would fail here.
  expect(batch[2].traits).toEqual({ plan: 'pro' });
});
