/*
 * Checks the queue of outgoing chat messages, from the optimistic entry to its final status.
 * Requests are intercepted at http.post, so a test can hold back, fail or inspect each one.
 * Messages of one conversation are sent in turn, and the custom id made for a message stays the
 * same when it is sent again. That id also shows whether a message is still in the queue.
 */
import { setProfile } from '../reducers/contractor';
import { removeMessagesFromQueue } from '../reducers/messages';
import { resetStore } from '../reducers/rootReducer';
import { createStore } from '../reducers/store';
import type { ChatFile } from '../services/chat';
import type { ContractorAnswer } from '../services/contractor';
import { http } from '../services/http';
import { sampleChannel } from '../utils/sampleChannel';
import { sendAgain, sendMessageToAPI } from './chat';

const post = jest.spyOn(http, 'post');
/**
 * Reads the messages from the recorded request bodies, in the order in which they were sent.
 */
const sent = () => post.mock.calls.map(([, body]) => (body as { message: { customId: string } }).message);
const hello = { text: 'Hello', attachments: [] };
/**
 * The conversation already contains m7, so the first message queued in it follows m7.
 */
const channel = sampleChannel({ messages: [{ id: 'm7' }] });
const start = () => {
  const store = createStore();
  return { store, queue: () => store.getState().messages.queuedMessages };
};
const noConnection = async () => Promise.reject(new Error('Network Error.'));

beforeEach(() => {
  // Removes recorded calls and also prepared answers, so one test's responses can't reach the
  // next.
  post.mockReset();
  jest.spyOn(console, 'error').mockImplementation();
});

// Without an infraction, the status is "received". "parked" becomes the status but gives no
// warning, while another infraction such as "email" also marks the conversation. The warning's key
// is c1, the channel's cid without "messaging:".
test.each([
  [{}, 'received', {}],
  [{ infraction: 'parked' }, 'parked', {}],
  [{ infraction: 'email' }, 'email', { c1: true }],
])('after the response %j, the message is "%s"', async (data, status, warnings) => {
  const { store, queue } = start();
  post.mockImplementation(async () => {
    // The message is shown before the response arrives.
    expect(queue()).toMatchObject([{ status: 'sending' }]);
    return { data: { data } };
  });
  await store.dispatch(sendMessageToAPI(channel, hello, 'm7'));
  expect(post.mock.calls[0]?.[1]).toMatchObject({
    channel_id: 'messaging:c1',
    message: { text: 'Hello', attachments: [], quoted_message_id: 'm7' },
  });
  expect(queue()).toMatchObject([{ status, channelId: 'c1', follows: 'm7' }]);
  expect(store.getState().messages.warnings).toEqual(warnings);
});

test('a message only waits for earlier messages of the same conversation', async () => {
  const { store, queue } = start();
  let fail = () => {};
  // The first request stays open until fail is called; later ones succeed at once. The promise's
  // executor runs immediately, so fail is already set when the messages are sent.
  post.mockReturnValueOnce(new Promise((_, reject) => (fail = () => reject(new Error('Network Error.'))))).mockResolvedValue({ data: {} });
  const send = (text: string, to = channel) => store.dispatch(sendMessageToAPI(to, { text, attachments: [] }));
  const all = [send('one'), send('two'), send('elsewhere', { ...channel, cid: 'messaging:c2' } as typeof channel)];
  // The message to c2 finishes while "one" is still open. Waiting for all three here would never
  // end.
  await all[2];
  expect(sent()).toMatchObject([{ text: 'one' }, { text: 'elsewhere' }]);

  fail();
  await Promise.all(all);
  expect(sent().at(-1)).toMatchObject({ text: 'two' });
  // The failure of "one" doesn't block "two", which still follows it by its custom id, because the
  // order was fixed when it was queued.
  expect(queue()).toMatchObject([{ status: 'failed' }, { status: 'received', follows: queue()[0]?.customId }, { status: 'received' }]);
});

test("a waiting message isn't sent after a log-out", async () => {
  const { store } = start();
  store.dispatch(setProfile({ id: 7 } as ContractorAnswer));
  post.mockResolvedValue({ data: {} });
  const sending = store.dispatch(sendMessageToAPI(channel, hello));
  // The log-out comes before the message's turn, so the dispatch that would post it rejects.
  store.dispatch(resetStore());
  await expect(sending).rejects.toThrow('logged out');
  expect(post).not.toHaveBeenCalled();
});

test('a failed message is sent again with the same id', async () => {
  const { store, queue } = start();
  post.mockImplementationOnce(noConnection);
  await store.dispatch(sendMessageToAPI(channel, hello));
  const [failed] = queue();
  expect(failed).toMatchObject({ status: 'failed' });

  post.mockResolvedValue({ data: {} });
  // Only narrows the type for the compiler; the expectation above has already failed if there is
  // no message.
  if (!failed) return;
  // It is unknown whether the conversation contains the message.
  await store.dispatch(sendAgain(failed, { watch: noConnection }));
  // If the conversation can't be loaded, sending could create a duplicate. The message goes back
  // to "failed" and no second request is made.
  expect(queue()).toMatchObject([{ status: 'failed' }]);
  expect(sent()).toHaveLength(1);

  // The conversation loads but the message stays in the queue, so it hasn't arrived and is posted
  // again.
  const found = async () => ({}) as never;
  await store.dispatch(sendAgain(failed, { watch: found }));
  expect(queue()).toMatchObject([{ status: 'received' }]);
  // Both requests are equal, custom id included.
  expect(sent()[1]).toEqual(sent()[0]);

  // The conversation contains the message: only the response was lost.
  await store.dispatch(sendAgain(failed, { watch: async () => store.dispatch(removeMessagesFromQueue([failed.customId])) as never }));
  // Loading removed the message from the queue, so no third request follows.
  expect(sent()).toHaveLength(2);
});

test('attachments are sent with their type and URL', async () => {
  const { store } = start();
  const file = (kind: ChatFile['kind'], name: string) => ({ uri: `file:///${name}`, name, type: '', kind });
  const url = 'https://files.example/1';
  post.mockResolvedValue({ data: {} });
  const attachments = [
    { file: file('document', 'plan.pdf'), url },
    { file: file('video', 'tour.mp4'), url, thumb_url: 'https://files.example/2' },
    { file: file('image', 'sofa.jpg'), url },
  ];
  await store.dispatch(sendMessageToAPI(channel, { text: '', attachments }));
  // The type comes from the file's kind, since its own type is empty here. Images use image_url
  // and their local URI as fallback, whereas the other kinds use asset_url and a title.
  expect(sent()[0]).toMatchObject({
    attachments: [
      { type: 'file', title: 'plan.pdf', asset_url: url },
      { type: 'video', title: 'tour.mp4', asset_url: url, thumb_url: 'https://files.example/2', mime_type: 'video/mp4' },
      { type: 'image', fallback: 'file:///sofa.jpg', image_url: url },
    ],
  });
});
