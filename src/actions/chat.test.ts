import { removeMessagesFromQueue } from '../reducers/messages';
import { createStore } from '../reducers/store';
import type { ChatFile } from '../services/chat';
import { http } from '../services/http';
import { deviceEvents } from '../utils/deviceEvents';
import { sendAgain, sendMessageToAPI } from './chat';

const post = jest.spyOn(http, 'post');
const sent = () => post.mock.calls.map(([, body]) => (body as { message: { customId: string } }).message);
const hello = { text: 'Hello', attachments: [] };
const start = () => {
  const store = createStore();
  return { store, queue: () => store.getState().messages.queuedMessages };
};

beforeEach(() => {
  post.mockReset();
  jest.spyOn(console, 'error').mockImplementation();
});

test.each([
  [{}, 'received', 0],
  [{ infraction: 'parked' }, 'parked', 0],
  [{ infraction: 'email' }, 'email', 1],
])('the platform answers %j: the message is "%s"', async (data, status, warnings) => {
  const { store, queue } = start();
  const warn = jest.fn();
  const stop = deviceEvents.on('messageContainedInfraction', warn);
  post.mockImplementation(async () => {
    expect(queue()).toMatchObject([{ status: 'received' }]); // it shows before the answer is there
    return { data: { data } };
  });
  await store.dispatch(sendMessageToAPI('messaging:c1', hello, 'm7'));
  expect(post.mock.calls[0]?.[1]).toMatchObject({
    channel_id: 'messaging:c1',
    message: { text: 'Hello', attachments: [], quoted_message_id: 'm7' },
  });
  expect(queue()).toMatchObject([{ status, channelId: 'c1' }]);
  expect(warn).toHaveBeenCalledTimes(warnings);
  stop();
});

test('a message that could not be sent goes out again under the same id', async () => {
  const { store, queue } = start();
  post.mockRejectedValueOnce(new Error('Network Error.'));
  await store.dispatch(sendMessageToAPI('messaging:c1', hello));
  const [failed] = queue();
  expect(failed).toMatchObject({ status: 'failed' });

  post.mockResolvedValue({ data: {} });
  if (!failed) return;
  await store.dispatch(sendAgain(failed, { watch: async () => Promise.reject(new Error('Network Error.')) }));
  expect(queue()).toMatchObject([{ status: 'received' }]);
  expect(sent()[1]).toEqual(sent()[0]);

  // The conversation has it already: only the answer got lost.
  await store.dispatch(sendAgain(failed, { watch: async () => store.dispatch(removeMessagesFromQueue([failed.customId])) as never }));
  expect(sent()).toHaveLength(2);
});

test('files go with their kind and the address at which the chat keeps them', async () => {
  const { store } = start();
  const file = (kind: ChatFile['kind'], name: string) => ({ uri: `file:///${name}`, name, type: '', kind });
  const url = 'https://files.example/1';
  post.mockResolvedValue({ data: {} });
  const attachments = [
    { file: file('document', 'plan.pdf'), url },
    { file: file('video', 'tour.mp4'), url, thumb_url: 'https://files.example/2' },
    { file: file('image', 'sofa.jpg'), url },
  ];
  await store.dispatch(sendMessageToAPI('messaging:c1', { text: '', attachments }));
  expect(sent()[0]).toMatchObject({
    attachments: [
      { type: 'file', title: 'plan.pdf', asset_url: url },
      { type: 'video', title: 'tour.mp4', asset_url: url, thumb_url: 'https://files.example/2', mime_type: 'video/mp4' },
      { type: 'image', fallback: 'file:///sofa.jpg', image_url: url },
    ],
  });
});
