import { createAction, createReducer } from '@reduxjs/toolkit';
import type { QueuedMessage } from '../services/chat';

export const addMessageToQueue = createAction('ADD_MESSAGE_TO_QUEUE', (message: QueuedMessage) => ({ payload: { message } }));
export const updateMessageOnQueue = createAction('UPDATE_MESSAGE_ON_QUEUE', (customId: string, infraction: string) => ({
  payload: { customId, infraction },
}));
export const removeMessagesFromQueue = createAction('REMOVE_MESSAGES_FROM_QUEUE', (customIds: string[]) => ({ payload: { customIds } }));
export const setDraft = createAction('SET_DRAFT', (channelId: string, text: string) => ({ payload: { channelId, text } }));

/** What this device has sent since the app started, so that a message shows before the chat service delivers it. */
type MessagesState = {
  queuedMessages: QueuedMessage[];
  loading: boolean;
  /** What the cleaner has begun to write, by conversation. */
  drafts: Record<string, string>;
};

const initialState: MessagesState = { queuedMessages: [], loading: false, drafts: {} };

export const messages = createReducer(initialState, (on) => {
  on.addCase(addMessageToQueue, (state, { payload }) => {
    state.queuedMessages.push(payload.message);
  });
  on.addCase(updateMessageOnQueue, (state, { payload }) => {
    const queued = state.queuedMessages.find(({ customId }) => customId === payload.customId);
    if (queued) queued.status = payload.infraction;
  });
  on.addCase(removeMessagesFromQueue, (state, { payload }) => {
    state.queuedMessages = state.queuedMessages.filter(({ customId }) => !payload.customIds.includes(customId));
  });
  on.addCase(setDraft, (state, { payload }) => {
    state.drafts[payload.channelId] = payload.text;
  });
});
