import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { StreamChat } from 'stream-chat';
import { ChatContext, notConnected } from '../../../hooks/useChat';
import { http } from '../../../services/http';
import { queryClient } from '../../../utils/queryClient';
import { useChatSearch } from './useChatSearch';

const queryChannels = jest.fn();
const search = jest.fn();
let happen = () => {};
const on = (listener: () => void) => {
  happen = listener;
  return { unsubscribe: () => {} };
};
const client = { userID: '7', queryChannels, search, on } as unknown as StreamChat;

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <ChatContext.Provider value={{ ...notConnected, client, userId: '7' }}>{children}</ChatContext.Provider>
  </QueryClientProvider>
);

/** Types a text and waits for the debounce. */
async function start(text: string) {
  const { result, rerender } = renderHook(useChatSearch, { wrapper, initialProps: '' });
  const type = async (next: string) => {
    rerender(next);
    await act(() => jest.advanceTimersByTimeAsync(800));
  };
  await type(text);
  return { result, type };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const items = [
    { id: 1, user_id: 9, full_name: 'Eva Stone' },
    { id: 2, user_id: 8 },
    { id: 3, user_id: 7, full_name: "Zoë O'Brien" },
  ];
  jest.spyOn(http, 'get').mockResolvedValue({ data: { data: { items } } });
  queryClient.clear();
  queryChannels.mockReset().mockResolvedValue([]);
  search.mockReset().mockResolvedValue({ results: [] });
});
afterEach(() => jest.useRealTimers());

test('loads the conversations of all found messages in one request', async () => {
  const message = (id: string, cid: string) => ({ message: { id, channel: { cid } } });
  search.mockResolvedValue({ results: [message('m1', 'a'), message('m2', 'b'), message('m3', 'a')] });
  queryChannels.mockImplementation(async ({ cid }) => (cid ? [{ cid: 'a' }, { cid: 'b' }] : []));
  const { result } = await start('EV');
  expect(result.current.queryResults).toMatchObject({
    contacts: [{ full_name: 'Eva Stone' }],
    messages: [{ channel: { cid: 'a' } }, { channel: { cid: 'b' } }, { channel: { cid: 'a' } }],
    total: 4,
  });
  expect(queryChannels).toHaveBeenCalledTimes(2);
});

test.each([{ disconnected: true }, { data: { disabled: true } }])('drops a conversation from the results after %j', async (ended) => {
  const channel = { cid: 'a' };
  search.mockResolvedValue({ results: [{ message: { id: 'm1', channel } }, { message: { id: 'm2' } }] });
  queryChannels.mockResolvedValue([channel]);
  const { result } = await start('hello');
  expect(result.current.queryResults).toMatchObject({ total: 3 });
  Object.assign(channel, ended);
  act(() => happen());
  expect(result.current.queryResults).toMatchObject({ channels: [], messages: [{ message: { id: 'm2' } }], total: 1 });
});

test('finds a contact without its accents, and with a curly apostrophe', async () => {
  const { result } = await start('zoe o’b');
  expect(result.current.queryResults?.contacts).toMatchObject([{ id: 3 }]);
});

test('distinguishes a failed search from an empty result', async () => {
  const { result, type } = await start('zzz');
  expect(result.current.queryResults).toMatchObject({ total: 0, hasFailed: false });
  search.mockRejectedValue(new Error('Network Error.'));
  await type('yyy');
  expect(result.current.queryResults).toMatchObject({ total: 0, hasFailed: true });
});

test('reloads contacts that failed to load when the search is repeated', async () => {
  const get = jest.mocked(http.get);
  const answer = get.getMockImplementation();
  get.mockRejectedValue(new Error('Network Error.'));
  const { result } = await start('eva');
  expect(result.current.queryResults).toMatchObject({ total: 0, hasFailed: true });
  expect(get).toHaveBeenCalledWith(expect.anything(), expect.objectContaining({ errorHandle: false }));
  get.mockImplementation(answer);
  await act(() => result.current.search());
  expect(result.current.queryResults).toMatchObject({ contacts: [{ full_name: 'Eva Stone' }], hasFailed: false });
});

test('ignores the stale response of an earlier search', async () => {
  let answerFirst = (_: unknown) => {};
  search.mockReturnValueOnce(
    new Promise((resolve) => {
      answerFirst = resolve;
    }),
  );
  const { result, type } = await start('first');
  search.mockResolvedValue({ results: [{ message: { id: 'second' } }] });
  await type('second');
  await act(async () => answerFirst({ results: [] }));
  expect(result.current.queryResults?.messages).toMatchObject([{ message: { id: 'second' } }]);
});
