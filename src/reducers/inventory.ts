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
/** What was entered meanwhile isn't among what was saved. Without `saved` all goes: that of a job that has ended can't be saved any more. */
export const forgetEntered = createAction('FORGET_ENTERED_INVENTORY', (projectId: number, saved?: readonly InventoryItem[]) => ({
  payload: { projectId, saved },
}));

type Quantity = InventoryItem['quantity'];

type InventoryState = {
  /** As the platform has them. */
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

/** What is typed is a text, also where the platform has a number. */
const isSame = (one: Quantity | undefined, other: Quantity) => String(one ?? '') === String(other ?? '');

/** The inventory of a project with what the cleaner has entered. */
export const withEntered = ({ items, unsaved }: Pick<InventoryState, 'items' | 'unsaved'>, projectId: number | null) => {
  const entered = unsaved[projectId ?? 0] ?? {};
  return items.map((item) => (item.id in entered ? { ...item, quantity: entered[item.id] ?? null } : item));
};
