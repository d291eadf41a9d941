import { createAction } from '@reduxjs/toolkit';
import type { ChatUpload, QueuedMessage } from '../services/chat';
import type { InventoryItem } from '../services/job';
import type { RootState } from './rootReducer';

/** What the cleaner has begun to write, and which message it answers. */
export type Draft = { text: string; answeredId?: string };

/** By project and item: what the cleaner has entered and not saved yet. */
export type Quantities = Record<number, Record<number, InventoryItem['quantity']>>;

/** What the cleaner has written, chosen and counted in passing, and the platform doesn't have yet. */
export type UnsavedWork = {
  /** By conversation. */
  drafts: Record<string, Draft>;
  /** The files that go with a draft. */
  uploads: ChatUpload[];
  /** Messages that have been sent, and haven't arrived. */
  messages: QueuedMessage[];
  quantities: Quantities;
};

/** For what was cut off with the last run of the app. */
export const bringBackWork = createAction('BRING_BACK_WORK', (work: UnsavedWork) => ({ payload: { work } }));

const notArrived = ['sending', 'interrupted', 'failed'];

export const unsavedWorkOf = ({ messages, inventory }: Pick<RootState, 'messages' | 'inventory'>): UnsavedWork => ({
  drafts: messages.drafts,
  uploads: messages.uploads,
  messages: messages.queuedMessages.filter(({ status }) => notArrived.includes(status)),
  quantities: Object.fromEntries(Object.entries(inventory.unsaved).filter(([, entered]) => isAny(entered))),
});

export const hasUnsavedWork = (state: RootState) => Object.values(unsavedWorkOf(state)).some(isAny);

const isAny = (record: object) => Object.keys(record).length > 0;
