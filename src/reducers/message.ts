/*
 * Keeps the messenger's threads, the open thread and the total of unread messages. The total is
 * summed up anew when a list arrives and otherwise adjusted step by step. A new message therefore
 * takes two actions: updateUnreadCount raises the total, and updateLastMessagePreview raises the
 * thread's own count and moves it to the top. Both skip the count for the open thread, so
 * updateCurrentThread has to come before them.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import dayjs, { type Dayjs } from 'dayjs';
import type { Thread as ThreadAnswer } from '../services/messenger';

export type Thread = ThreadAnswer & { lastMessageAtMoment?: Dayjs };

type ThreadId = Thread['id'];

export const updateLoading = createAction('UPDATE_LOADING_THREADS', (loading: boolean) => ({ payload: { loading } }));
/**
 * The total is calculated while the action is created, so the reducer only stores it.
 */
export const fetchAllSuccess = createAction('FETCH_ALL_THREADS_SUCCESS', (threads: Thread[]) => ({
  payload: { threads, unreadMessages: calculateUnreadMessages(threads) },
}));
export const fetchAllFailure = createAction('FETCH_ALL_THREADS_FAILURE', (notifications: string) => ({ payload: { notifications } }));
export const updateNewThreads = createAction('UPDATE_NEW_THREADS', (threads: Thread[]) => ({ payload: { threads } }));
export const newThread = createAction('ADD_NEW_THREAD', (thread: Thread) => ({ payload: { thread } }));
export const removeThread = createAction('REMOVE_THREAD', (encryptedThreadId: string) => ({ payload: { encryptedThreadId } }));
/**
 * Without an id, the message counts as unread whichever thread is open.
 */
export const updateUnreadCount = createAction('UPDATE_UNREAD_COUNT', (threadId: ThreadId | null = null) => ({ payload: { threadId } }));
export const subtractUnreadCount = createAction('SUBTRACT_UNREAD_COUNT', (value: number) => ({ payload: { value } }));
export const updateCurrentThread = createAction('UPDATE_CURRENT_THREAD', (thread: Thread | null) => ({ payload: { thread } }));
export const updateThreadToRedirect = createAction('UPDATE_THREAD_TO_REDIRECT', (threadId: ThreadId) => ({ payload: { threadId } }));
export const cleanThreadToRedirect = createAction('CLEAN_THREAD_TO_REDIRECT');
export const updateLastMessagePreview = createAction('UPDATE_LAST_MESSAGE_PREVIEW', (threadId: ThreadId, message: string) => ({
  payload: { threadId, message },
}));

/** The server's own messenger. The app's conversations use the chat service instead. */
type MessageState = {
  threads: Thread[];
  loading: boolean;
  unreadMessages: number;
  currentThread: Thread | null;
  /** Thread to open when the messenger shows. */
  threadToRedirect: ThreadId | null;
};

const initialState: MessageState = { threads: [], loading: false, unreadMessages: 0, currentThread: null, threadToRedirect: null };

export const message = createReducer(initialState, (on) => {
  on.addCase(updateLoading, (state, { payload }) => {
    state.loading = payload.loading;
  });
  on.addCase(fetchAllSuccess, (state, { payload }) => {
    state.threads = payload.threads;
    state.unreadMessages = payload.unreadMessages;
    state.loading = false;
  });
  on.addCase(updateNewThreads, (state, { payload }) => {
    // The device's version of a thread is newer than the response.
    state.threads = payload.threads.map((thread) => state.threads.find(({ id }) => id === thread.id) ?? thread);
    // Sums up the merged list, not the answer, whose counts may have been passed over.
    state.unreadMessages = calculateUnreadMessages(state.threads);
    state.loading = false;
  });
  on.addCase(newThread, (state, { payload }) => {
    state.threads.unshift(payload.thread);
    state.loading = false;
  });
  on.addCase(removeThread, (state, { payload }) => {
    // Compares encrypted ids, unlike the other cases, which use the plain id.
    state.threads = state.threads.filter(({ encrypted_id }) => encrypted_id !== payload.encryptedThreadId);
  });
  on.addCase(updateUnreadCount, (state, { payload }) => {
    // Without an open thread, the right side is undefined. That differs from null too, so a
    // message without an id is counted.
    if (payload.threadId !== state.currentThread?.id) state.unreadMessages += 1;
  });
  on.addCase(subtractUnreadCount, (state, { payload }) => {
    state.unreadMessages -= payload.value;
  });
  on.addCase(updateCurrentThread, (state, { payload: { thread } }) => {
    // Puts the given version into the list as well, so that its unread count shows there. Null
    // closes the thread and matches no entry, which leaves the list's contents as they were.
    state.threads = state.threads.map((one) => (one.id === thread?.id ? thread : one));
    state.currentThread = thread;
  });
  on.addCase(updateThreadToRedirect, (state, { payload }) => {
    state.threadToRedirect = payload.threadId;
  });
  on.addCase(cleanThreadToRedirect, (state) => {
    state.threadToRedirect = null;
  });
  on.addCase(updateLastMessagePreview, (state, { payload }) => {
    const thread = state.threads.find(({ id }) => id === payload.threadId);
    // There is nothing to show a preview on until the thread itself has been loaded or added.
    if (!thread) return;
    // With 3 unread, a new message gives 4, or still 3 if the thread is open.
    const unread_count = thread.unread_count + (thread.id === state.currentThread?.id ? 0 : 1);
    const latest = { ...thread, unread_count, last_message_preview: payload.message, lastMessageAtMoment: dayjs() };
    // Puts the updated thread first and filters out its old entry, which would otherwise appear
    // twice.
    state.threads = [latest, ...state.threads.filter(({ id }) => id !== thread.id)];
  });
});

/**
 * Gives 0 for an empty list. As a function declaration it is hoisted, so the code above can use
 * it.
 */
export function calculateUnreadMessages(threads: Thread[]) {
  return threads.reduce((sum, { unread_count }) => sum + unread_count, 0);
}
