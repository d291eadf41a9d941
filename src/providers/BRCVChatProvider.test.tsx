/*
 * Tests the chat provider through `useChat`, with the real store and connector but a mocked chat
 * client, network listener and sound. `get` plays the server that returns the chat member, and
 * `mockCreate` supplies the client for each connection. `beforeEach` lets both succeed, so a test
 * overrides only the step that should go differently. The tests then read the status from the
 * hook, or send events with `tell` and look at the store or the sound mock.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider as StoreProvider } from 'react-redux';
import type { Event } from 'stream-chat';
import { useChat } from '../hooks/useChat';
import { playSound } from '../platform/sound';
import { addMessageToQueue } from '../reducers/messages';
import { updateIsLoggedIn } from '../reducers/navigation';
import { resetStore } from '../reducers/rootReducer';
import { createStore } from '../reducers/store';
import type { QueuedMessage } from '../services/chat';
import { http } from '../services/http';
import { BRCVChatProvider } from './BRCVChatProvider';
import { GlobalChatProvider } from './GlobalChatProvider';

type Listener = (event: Partial<Event>) => void;

/** Chat client with only the parts that the provider needs. */
class Client {
  userID = '7';
  disconnectUser = jest.fn(async () => {});
  private listeners = new Set<{ type?: string; listener: Listener }>();

  constructor(readonly connectUser: (user: object, getToken: () => Promise<string>) => Promise<unknown>) {}

  /**
   * Like the real client, accepts either a listener for all events or an event type with its
   * listener.
   */
  on(...args: [Listener] | [string, Listener]) {
    const subscription = args.length === 1 ? { listener: args[0] } : { type: args[0], listener: args[1] };
    this.listeners.add(subscription);
    return { unsubscribe: () => this.listeners.delete(subscription) };
  }

  tell(event: Partial<Event>) {
    // Goes through a copy, because a listener may subscribe or unsubscribe while it handles the
    // event.
    for (const { type, listener } of [...this.listeners]) if (!type || type === event.type) listener(event);
  }
}

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names start with `mock`.
 */
const mockCreate = jest.fn();
// The inner function looks up `mockCreate` when a client is created. Passing it directly could
// read the variable before it is initialized.
jest.mock('../platform/chatClient', () => ({ createChatClient: (key: string) => mockCreate(key) }));
/**
 * Replaced with the provider's listener when it subscribes, so that a test can report a network
 * change.
 */
let mockTellNetwork = (_: 'online') => {};
jest.mock('../platform/network', () => ({
  onNetworkChange: (listener: typeof mockTellNetwork) => {
    mockTellNetwork = listener;
    return () => {};
  },
}));
jest.mock('../platform/sound', () => ({ playSound: jest.fn() }));

const get = jest.spyOn(http, 'get');
/**
 * Stays in force until it is replaced, whereas `mockRejectedValueOnce` fails a single request and
 * then falls back to this answer.
 */
const respondWithMember = (member: object | null) => get.mockResolvedValue({ data: { data: { member } } });
const connected = async () => ({ me: { total_unread_count: 4 } });
/**
 * The code is wrapped as JSON in the error's message.
 */
const refuse = (code: number) => async () => Promise.reject(new Error(JSON.stringify({ code })));

function start() {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={store}>
      <GlobalChatProvider>
        <BRCVChatProvider>{children}</BRCVChatProvider>
      </GlobalChatProvider>
    </StoreProvider>
  );
  const { result } = renderHook(useChat, { wrapper });
  return { store, result, connect: () => act(() => result.current.connectUserToStream()) };
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  get.mockClear();
  respondWithMember({ external_id: 7, external_token: 'token', full_name: 'Maria' });
  // `mockReset` also drops a one-time client that an earlier test left unused. Each connection
  // gets a new client, so listeners don't carry over.
  mockCreate.mockReset().mockImplementation(() => new Client(connected));
  jest.mocked(playSound).mockClear();
});

test('two connection attempts at the same time share one connection', async () => {
  const { result, store } = start();
  await act(async () => {
    // The second call starts before the first has finished, finds its attempt pending and waits
    // for the same one.
    await Promise.all([result.current.connectUserToStream(), result.current.connectUserToStream()]);
  });
  expect(result.current).toMatchObject({ status: 'connected', userId: '7', initialUnreadCount: 4 });
  expect(mockCreate).toHaveBeenCalledTimes(1);
  expect(store.getState().contractor.chatMemberInfo).toMatchObject({ external_id: 7 });
});

test('a log-out disconnects the chat', async () => {
  const { result, store, connect } = start();
  // The provider disconnects when `isLoggedIn` changes to false, so it has to be true before the
  // store is reset.
  act(() => void store.dispatch(updateIsLoggedIn(true)));
  await connect();
  expect(result.current.status).toBe('connected');
  act(() => void store.dispatch(resetStore()));
  expect(result.current.status).toBe('off');
});

test('each connection attempt updates the status: unavailable, failed or connected', async () => {
  const { result, connect } = start();
  respondWithMember(null);
  await connect();
  expect(result.current.status).toBe('unavailable');
  get.mockRejectedValueOnce(new Error('Network Error.'));
  // Needs no disconnect first: the connector starts a new attempt unless one is running or the
  // chat is connected.
  await connect();
  expect(result.current.status).toBe('failed');
  respondWithMember({ external_id: 7 });
  await connect();
  expect(result.current.status).toBe('connected');
});

test('a failed connection is retried when the app returns to the foreground', async () => {
  const follow = jest.spyOn(AppState, 'addEventListener');
  const { result, connect } = start();
  get.mockRejectedValueOnce(new Error('Network Error.'));
  await connect();
  // Takes the listener that was registered last and calls it directly, in place of a real change
  // of the app's state.
  const turn = follow.mock.lastCall?.[1];
  await act(async () => turn?.('background'));
  // Only one request was set to fail, so a retry would succeed by now. The unchanged status shows
  // that going to the background starts none.
  expect(result.current.status).toBe('failed');
  await act(async () => turn?.('active'));
  expect(result.current.status).toBe('connected');
});

test('a failed connection is silently retried with backoff, and when the device is online again', async () => {
  jest.useFakeTimers();
  const { result, connect } = start();
  get.mockImplementation(async () => {
    throw new Error('Network Error.');
  });
  await connect();
  const later = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  // Lists how each request for the member was made: true for the attempt that the test started,
  // false for the quiet retries.
  const tries = () => get.mock.calls.map(([, config]) => config?.errorHandle);
  await later(5);
  await later(5);
  expect(tries()).toEqual([true, false]);
  await later(5);
  expect(tries()).toEqual([true, false, false]);
  expect(result.current.status).toBe('failed');

  respondWithMember({ external_id: 7, external_token: 'token' });
  await act(async () => mockTellNetwork('online'));
  expect(result.current.status).toBe('connected');
  await later(1000);
  // The first attempt, two timed retries and the one after going online make 4. None follows in
  // the next 1000 seconds, because success ends the retries.
  expect(tries()).toHaveLength(4);
  jest.useRealTimers();
});

test('a connection attempt ends if the chat service never answers', async () => {
  jest.useFakeTimers();
  const { result } = start();
  // Connecting stays pending until `disconnectUser` is called, which then rejects it. Without the
  // time limit, the status would remain 'connecting'.
  const client: Client = new Client(
    () => new Promise((_, reject) => client.disconnectUser.mockImplementation(async () => reject(new Error('Closed.')))),
  );
  mockCreate.mockReturnValueOnce(client);
  // Not awaited, because the attempt can't end before the timers advance.
  act(() => void result.current.connectUserToStream());
  await act(() => jest.advanceTimersByTimeAsync(29_000));
  expect(result.current.status).toBe('connecting');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current.status).toBe('failed');
  jest.useRealTimers();
});

test('an expired token is replaced, or kept if the request fails', async () => {
  const { connect } = start();
  const tokens: string[] = [];
  mockCreate.mockReturnValue(
    new Client(async (_, getToken) => {
      tokens.push(await getToken());
      // Fails only the next request, so the second call returns the token it already had. The
      // third gets the new one.
      get.mockRejectedValueOnce(new Error('Network Error.'));
      tokens.push(await getToken());
      respondWithMember({ external_id: 7, external_token: 'new' });
      tokens.push(await getToken());
    }),
  );
  await connect();
  expect(tokens).toEqual(['token', 'token', 'new']);
});

test.each([43, 2])('after error %i, all connections use the second API key', async (code) => {
  const { result, connect } = start();
  // Only the first client refuses. The same attempt then goes on with the second key and connects.
  mockCreate.mockImplementationOnce(() => new Client(refuse(code)));
  await connect();
  expect(result.current.status).toBe('connected');
  // Now the client with the second key is refused too. The attempt fails without creating another
  // client, so three keys are recorded in total.
  mockCreate.mockImplementationOnce(() => new Client(refuse(code)));
  await act(() => result.current.reconectUserToStream());
  expect(result.current.status).toBe('failed');
  const keys = mockCreate.mock.calls.map(([key]) => key);
  expect(keys).toEqual(['sandbox-chat', 'sandbox-chat-new', 'sandbox-chat-new']);
});

test('a log-out also closes a pending connection', async () => {
  const { result } = start();
  const client = new Client(connected);
  mockCreate.mockReturnValue(client);
  await act(async () => {
    const connecting = result.current.connectUserToStream();
    // At this point there is no connected client to close. The outdated attempt closes its own
    // client when it finishes opening, and leaves the status 'off'.
    await result.current.disconnectUser();
    await connecting;
  });
  expect(result.current).toMatchObject({ status: 'off', initialUnreadCount: undefined });
  expect(client.disconnectUser).toHaveBeenCalled();
});

test('a delivered message leaves the queue', async () => {
  const { store, connect } = start();
  const client = new Client(connected);
  mockCreate.mockReturnValue(client);
  await connect();
  // 'a' is delivered as a new message and 'b' within a loaded channel. No event mentions 'c', so
  // it stays queued.
  for (const customId of ['a', 'b', 'c']) store.dispatch(addMessageToQueue({ customId } as QueuedMessage));
  const message = { customId: 'a' } as Event['message'];
  act(() => client.tell({ type: 'message.new', message }));
  const queriedChannels = { channels: [{ messages: [{ customId: 'b' }] }] } as Event['queriedChannels'];
  act(() => client.tell({ type: 'channels.queried', queriedChannels }));
  expect(store.getState().messages.queuedMessages).toEqual([{ customId: 'c' }]);
});

test('messages from others play a sound, unless it was just played or another chat is open', async () => {
  jest.useFakeTimers();
  const { result, connect } = start();
  const client = new Client(connected);
  mockCreate.mockReturnValue(client);
  await connect();
  // Tells whether the event played exactly one sound. By default it is a message from another user
  // in chat a, and the given fields override that.
  const rings = (event: Partial<Event>) => {
    jest.mocked(playSound).mockClear();
    act(() => client.tell({ type: 'message.new', cid: 'messaging:a', user: { id: '9' }, ...event }));
    return jest.mocked(playSound).mock.calls.length === 1;
  };
  const later = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);

  expect(rings({ user: { id: '7' } })).toBe(false);
  expect(rings({ type: 'notification.mark_read', total_unread_count: 2 })).toBe(false);
  expect(rings({})).toBe(true);
  later(3);
  expect(rings({ type: 'notification.message_new' })).toBe(false);
  later(8);
  // 3 + 8 = 11 seconds have passed since the last sound. The silent message in between didn't
  // extend the pause.
  expect(rings({ type: 'notification.message_new' })).toBe(true);

  // Waits out the pause, so that the silence below can only come from the open chat.
  later(11);
  let leave = () => {};
  act(() => {
    leave = result.current.showChannel('messaging:b');
  });
  expect(rings({})).toBe(false);
  expect(rings({ cid: 'messaging:b' })).toBe(true);
  act(() => leave());

  later(11);
  act(() => result.current.setFreezeSoundNotificationUpdate(true));
  expect(rings({})).toBe(false);
  act(() => result.current.setFreezeSoundNotificationUpdate(false));
  // Rings without waiting, because the message that came during the freeze played nothing and so
  // started no pause.
  expect(rings({})).toBe(true);
  jest.useRealTimers();
});
