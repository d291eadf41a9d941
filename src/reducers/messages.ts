/*
 * Keeps queued messages, drafts, warnings and uploads in one Redux state. Callers dispatch the
 * actions below, and the reducer finds queued messages by customId, uploads by id, and drafts and
 * warnings by channel. Updates for an unknown message or upload are ignored. Work saved earlier
 * comes in through bringBackWork and is merged with what the store already has, which wins on
 * conflicts.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ChatUpload, QueuedMessage } from '../services/chat';
import { bringBackWork, type Draft } from './unsavedWork';

export const addMessageToQueue = createAction('ADD_MESSAGE_TO_QUEUE', (message: QueuedMessage) => ({ payload: { message } }));
/**
 * The time is taken here, while the action is created, so that the reducer stays pure and a
 * replayed action gives the same state. The new status travels as `infraction` and is stored as
 * `status`.
 */
export const updateMessageOnQueue = createAction('UPDATE_MESSAGE_ON_QUEUE', (customId: string, status: string) => ({
  payload: { customId, infraction: status, changedAt: Date.now() },
}));
export const removeMessagesFromQueue = createAction('REMOVE_MESSAGES_FROM_QUEUE', (customIds: string[]) => ({ payload: { customIds } }));
export const setDraft = createAction('SET_DRAFT', (channelId: string, changes: Partial<Draft>) => ({ payload: { channelId, changes } }));
export const setWarning = createAction('SET_WARNING', (channelId: string, isShown: boolean) => ({ payload: { channelId, isShown } }));
export const addUpload = createAction('ADD_UPLOAD', (upload: ChatUpload) => ({ payload: { upload } }));
export const updateUpload = createAction('UPDATE_UPLOAD', (id: string, changes: Partial<ChatUpload>) => ({ payload: { id, changes } }));
export const removeUploads = createAction('REMOVE_UPLOADS', (ids: string[]) => ({ payload: { ids } }));

/** Chat data on this device: messages that the chat service hasn't delivered yet, drafts and uploads. */
type MessagesState = {
  queuedMessages: QueuedMessage[];
  loading: boolean;
  /** By channel. */
  drafts: Record<string, Draft>;
  /** Channels in which a message was blocked, until the cleaner has read why. */
  warnings: Record<string, boolean>;
  /** Files that the cleaner has attached to drafts. */
  uploads: ChatUpload[];
};

const initialState: MessagesState = { queuedMessages: [], loading: false, drafts: {}, warnings: {}, uploads: [] };

export const messages = createReducer(initialState, (on) => {
  on.addCase(addMessageToQueue, (state, { payload }) => {
    state.queuedMessages.push(payload.message);
  });
  on.addCase(updateMessageOnQueue, (state, { payload }) => {
    const queued = state.queuedMessages.find(({ customId }) => customId === payload.customId);
    // Immer tracks this change to the found entry, so the message keeps its place and its other
    // fields.
    if (queued) Object.assign(queued, { status: payload.infraction, changedAt: payload.changedAt });
  });
  on.addCase(removeMessagesFromQueue, (state, { payload }) => {
    state.queuedMessages = state.queuedMessages.filter(({ customId }) => !payload.customIds.includes(customId));
  });
  on.addCase(setDraft, (state, { payload }) => {
    // Later spreads win: the default text, then the stored draft, then the changes. Changing only
    // answeredId therefore keeps the text typed so far.
    const draft = { text: '', ...state.drafts[payload.channelId], ...payload.changes };
    // A draft without text and answeredId is deleted rather than stored empty. Clearing the text
    // of a draft that has an answeredId keeps its entry.
    if (draft.text || draft.answeredId) state.drafts[payload.channelId] = draft;
    else delete state.drafts[payload.channelId];
  });
  on.addCase(setWarning, (state, { payload }) => {
    state.warnings[payload.channelId] = payload.isShown;
  });
  on.addCase(addUpload, (state, { payload }) => {
    state.uploads.push(payload.upload);
  });
  on.addCase(updateUpload, (state, { payload }) => {
    const upload = state.uploads.find(({ id }) => id === payload.id);
    if (upload) Object.assign(upload, payload.changes);
  });
  on.addCase(removeUploads, (state, { payload }) => {
    state.uploads = state.uploads.filter(({ id }) => !payload.ids.includes(id));
  });
  on.addCase(bringBackWork, (state, { payload: { work } }) => {
    // For a channel in both, the draft in the store wins, because it may have been edited since
    // the work was saved.
    state.drafts = { ...work.drafts, ...state.drafts };
    // Android may recreate the screens while the app runs. The store then already contains this work.
    const uploads = new Set(state.uploads.map(({ id }) => id));
    const messages = new Set(state.queuedMessages.map(({ customId }) => customId));
    state.uploads.unshift(...work.uploads.filter(({ id }) => !uploads.has(id)));
    // Restored messages go before those queued since, in their saved order. With a saved queue of
    // a, b and a current queue of b, c, the result is a, b, c, where b is the store's own entry.
    state.queuedMessages.unshift(...work.messages.filter(({ customId }) => !messages.has(customId)));
  });
});
