/*
 * Tests `sendOnce` with a server whose answers the test releases by hand, so that requests can
 * overlap, fail or outlive a log-out at a chosen moment. The module keeps its state between tests,
 * which is why each test uses request names of its own.
 */
import { storage } from '../platform/storage';
import { deviceEvents } from './deviceEvents';
import { sendOnce } from './sendOnce';

const key = 'brindlecove_cleaner:unanswered';

/** Server that answers each request on demand. */
function server() {
  // Filled in the order of sending: `waiting[0]` belongs to the first request that really went
  // out, not to the first call of `sendOnce`.
  const waiting: { answer: (text: string) => void; fail: () => void }[] = [];
  const send = jest.fn(
    () => new Promise<string>((answer, reject) => waiting.push({ answer, fail: () => reject(new Error('no connection')) })),
  );
  return { send, waiting };
}

/**
 * A timer fires only after the promise callbacks already queued, which gives `sendOnce` time to
 * get through its awaits before the test looks.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

test('a repeated request shares the response in flight; different content is sent afterwards', async () => {
  const { send, waiting } = server();
  const bid = (price: number) => sendOnce('bid on 1', send, async () => false, { price });
  // All three start before any answer. The second 80 joins the first, while 90 has to wait for its
  // turn.
  const presses = [bid(80), bid(80), bid(90)];
  await settle();
  expect(send).toHaveBeenCalledTimes(1);
  waiting[0]?.answer('first');
  await settle();
  expect(send).toHaveBeenCalledTimes(2);
  waiting[1]?.answer('second');
  expect(await Promise.all(presses)).toEqual(['first', 'first', 'second']);
});

test('after a lost response, the server is checked before a retry', async () => {
  const { send, waiting } = server();
  const findTaken = jest.fn(async (): Promise<string | false> => false);
  const reply = () => sendOnce('reply to 1', send, findTaken);
  const first = reply();
  await settle();
  waiting[0]?.fail();
  await expect(first).rejects.toThrow('no connection');
  // The first attempt has already asked once and got false, so its error came through. Now the
  // retry learns that the request did arrive, and sends nothing.
  findTaken.mockResolvedValue('taken');
  expect(await reply()).toBe('taken');
  expect(send).toHaveBeenCalledTimes(1);
});

test.each([
  ['the app', undefined],
  ['an older version of the app', '["profile of Ana"]'],
])('requests in flight when %s closed are checked before a retry, and stored as hashes', async (_, former) => {
  // Never answered, so its name stays in storage as it would if the app closed now.
  sendOnce('profile of Ana', server().send, async () => false);
  await settle();
  const left = former ?? (await storage.getItem(key));
  // Drops the module's memory, so that what was in flight can be known only from storage. The
  // value must be stored before `sendOnce` is required again, because it reads storage as it
  // loads.
  jest.resetModules();
  const { storage: device } = require('../platform/storage');
  await device.setItem(key, left);
  const next: typeof import('./sendOnce') = require('./sendOnce');
  await settle();
  expect(await device.getItem(key)).not.toContain('Ana');
  const again = (name: string) =>
    next.sendOnce(
      `profile of ${name}`,
      async () => 'sent',
      async () => 'taken',
    );
  expect(await Promise.all(['Ana', 'Eva'].map(again))).toEqual(['taken', 'sent']);
});

test("a log-out cancels waiting requests, and the next cleaner's are sent at once", async () => {
  const { send, waiting } = server();
  const findTaken = jest.fn(async () => false as const);
  const save = (name: string) => sendOnce('account', send, findTaken, name);
  // The different content makes the second request wait for the first, so it is still unsent at
  // the log-out.
  const [first, second] = [save('Maria'), save('Mary')];
  await settle();
  deviceEvents.emit('onLogout');
  // Same name and content as the first request, but in a new session, so it neither shares that
  // answer nor waits for it. The two calls of `send` are the first "Maria" and this one.
  const next = save('Maria');
  await settle();
  expect(send).toHaveBeenCalledTimes(2);
  waiting[0]?.fail();
  await expect(first).rejects.toThrow('no connection');
  await expect(second).rejects.toThrow('logged out');
  waiting[1]?.answer('saved');
  expect(await next).toBe('saved');
  expect(send).toHaveBeenCalledTimes(2);
  expect(findTaken).not.toHaveBeenCalled();
});
