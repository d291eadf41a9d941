import { createAction, createReducer } from '@reduxjs/toolkit';
import type { InventoryItem } from '../services/job';
import { bringBackWork, type Quantities } from './unsavedWork';

export const setProjectInventoryItems = createAction('SET_PROJECT_INVENTORY_ITEMS', (projectInventoryItems: InventoryItem[]) => ({
  payload: { projectInventoryItems },
}));
export const updateLoading = createAction('SET_LOADING_INVENTORY', (loading: boolean) => ({ payload: { loading } }));
export const enterQuantity = createAction('ENTER_INVENTORY_QUANTITY', (projectId: number, itemId: number, quantity: Quantity) => ({
  payload: { projectId, itemId, quantity },
}));
/**
 * Removes saved quantities, except those that the cleaner has changed since. Without `saved`, removes all, because they can't be saved once
 * the job has ended.
 */
export const forgetEntered = createAction('FORGET_ENTERED_INVENTORY', (projectId: number, saved?: readonly InventoryItem[]) => ({
  payload: { projectId, saved },
}));

type Quantity = InventoryItem['quantity'];

type InventoryState = {
  /** As stored on the server. */
  items: InventoryItem[];
  loadingInventory: boolean;
  unsaved: Quantities;
};

const initialState: InventoryState = { items: [], loadingInventory: false, unsaved: {} };

export const inventory = createReducer(initialState, (on) => {
  on.addCase(setProjectInventoryItems, (state, { payload }) => {
    state.items = payload.projectInventoryItems;
  });
  on.addCase(enterQuantity, ({ unsaved }, { payload: { projectId, itemId, quantity } }) => {
    unsaved[projectId] = { ...unsaved[projectId], [itemId]: quantity };
  });
  on.addCase(forgetEntered, ({ unsaved }, { payload: { projectId, saved } }) => {
    const entered = unsaved[projectId] ?? {};
    if (!saved) delete unsaved[projectId];
    for (const { id, quantity } of saved ?? []) if (isSame(entered[id], quantity)) delete entered[id];
  });
  on.addCase(bringBackWork, (state, { payload: { work } }) => {
    state.unsaved = { ...work.quantities, ...state.unsaved };
  });
  on.addCase(updateLoading, (state, { payload }) => {
    state.loadingInventory = payload.loading;
  });
});

/** Typed quantities are strings, even if the server has a number. */
const isSame = (one: Quantity | undefined, other: Quantity) => String(one ?? '') === String(other ?? '');

/** Returns a project's inventory with the quantities that the cleaner has entered. */
export const withEntered = ({ items, unsaved }: Pick<InventoryState, 'items' | 'unsaved'>, projectId: number | null) => {
  const entered = unsaved[projectId ?? 0] ?? {};
  return items.map((item) => (item.id in entered ? { ...item, quantity: entered[item.id] ?? null } : item));
};
