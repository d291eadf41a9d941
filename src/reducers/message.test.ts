/*
 * Checks how the thread list and the unread total change together, starting from two loaded
 * threads. Each row gives the actions, the expected threads in order as "id: unread", and the
 * expected total.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import {
  fetchAllSuccess,
  message,
  removeThread,
  updateCurrentThread,
  updateLastMessagePreview,
  updateNewThreads,
  updateUnreadCount,
} from './message';
import { stateAfter } from './stateAfter';

const thread = (id: number, unread_count: number) => ({ id, unread_count, encrypted_id: `e${id}`, last_message_preview: null });
/**
 * The total starts at 2 + 3 = 5.
 */
const loaded = fetchAllSuccess([thread(1, 2), thread(2, 3)]);

test.each<[string, UnknownAction[], string[], number]>([
  ["a new list doesn't replace known threads", [updateNewThreads([thread(3, 1), thread(2, 0)])], ['3: 1', '2: 3'], 4],
  ['a message moves its thread up', [updateUnreadCount(2), updateLastMessagePreview(2, 'Hi')], ['2: 4', '1: 2'], 6],
  [
    'a message in the open thread counts as read',
    [updateCurrentThread(thread(2, 0)), updateUnreadCount(2), updateLastMessagePreview(2, 'Hi')],
    ['2: 0', '1: 2'],
    5,
  ],
  ['a message in an unknown thread is ignored', [updateLastMessagePreview(9, 'Hi')], ['1: 2', '2: 3'], 5],
  ['a removed thread is gone', [removeThread('e1')], ['2: 3'], 5],
])('%s', (_, actions, threads, unread) => {
  const state = stateAfter(message, loaded, ...actions);
  expect(state.threads.map(({ id, unread_count }) => `${id}: ${unread_count}`)).toEqual(threads);
  expect(state.unreadMessages).toBe(unread);
});
