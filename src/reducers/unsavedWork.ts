import { createAction } from '@reduxjs/toolkit';
import type { ChatUpload, QueuedMessage } from '../services/chat';
import type { InventoryItem } from '../services/job';
import type { RootState } from './rootReducer';

/** Unsent chat message, and the message that it replies to. */
export type Draft = { text: string; answeredId?: string };

/** Quantities that the cleaner has entered but not saved, by project and item. */
export type Quantities = Record<number, Record<number, InventoryItem['quantity']>>;

/** Chat messages and inventory quantities that the server doesn't have yet. */
export type UnsavedWork = {
  /** By channel. */
  drafts: Record<string, Draft>;
  /** Files attached to drafts. */
  uploads: ChatUpload[];
  /** Sent messages that haven't arrived. */
  messages: QueuedMessage[];
  quantities: Quantities;
};

/** Restores work that was interrupted when the app closed or the session ended. */
export const bringBackWork = createAction('BRING_BACK_WORK', (work: UnsavedWork) => ({ payload: { work } }));

const notArrived = ['sending', 'interrupted', 'failed'];

export const unsavedWorkOf = ({ messages, inventory }: Pick<RootState, 'messages' | 'inventory'>): UnsavedWork => ({
  drafts: messages.drafts,
  uploads: messages.uploads,
  messages: messages.queuedMessages.filter(({ status }) => notArrived.includes(status)),
  quantities: Object.fromEntries(Object.entries(inventory.unsaved).filter(([, entered]) => hasEntries(entered))),
});

export const hasUnsavedWork = (state: RootState) => Object.values(unsavedWorkOf(state)).some(hasEntries);

const hasEntries = (record: object) => Object.keys(record).length > 0;
