/*
 * Runs the messenger thunks against a new store in each test, with `http.get` replaced by a spy,
 * so that thunks, service and reducer are checked together through the resulting `message` state.
 */
import { createStore } from '../reducers/store';
import { http } from '../services/http';
import { checkForNewThreads, handleNewMessage, startFetchThreads } from './messenger';

const thread = (id: number) => ({ id, encrypted_id: `e${id}`, unread_count: 1, last_message_preview: null });
const get = jest.spyOn(http, 'get');

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  // Set again before each test, because the failure test leaves the spy rejecting.
  get.mockResolvedValue({ data: [thread(1), thread(2)] });
});

test('a new message moves its thread up and raises the unread count', async () => {
  const store = createStore();
  await store.dispatch(startFetchThreads());
  await store.dispatch(handleNewMessage({ thread: { id: 2 }, message: { body: 'The keys are under the mat.' } }));
  const { threads, unreadMessages, loading } = store.getState().message;
  // Each thread starts with one unread message, so thread 2 goes from 1 to 2 and the total from 2
  // to 3.
  expect(threads[0]).toMatchObject({ id: 2, unread_count: 2, last_message_preview: 'The keys are under t' });
  expect([unreadMessages, loading]).toEqual([3, false]);
});

test.each([startFetchThreads, checkForNewThreads])('a failed load keeps the threads', async (load) => {
  const store = createStore();
  await store.dispatch(startFetchThreads());
  get.mockRejectedValue(new Error('Network Error.'));
  await store.dispatch(load());
  expect(store.getState().message).toMatchObject({ threads: [{ id: 1 }, { id: 2 }], loading: false });
});
