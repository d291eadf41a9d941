import { createAction, createReducer } from '@reduxjs/toolkit';
import type { InventoryItem } from '../services/job';

export const setProjectInventoryItems = createAction('SET_PROJECT_INVENTORY_ITEMS', (projectInventoryItems: InventoryItem[]) => ({
  payload: { projectInventoryItems },
}));
export const updateLoading = createAction('SET_LOADING_INVENTORY', (loading: boolean) => ({ payload: { loading } }));
export const enterQuantity = createAction('ENTER_INVENTORY_QUANTITY', (projectId: number, itemId: number, quantity: Quantity) => ({
  payload: { projectId, itemId, quantity },
}));
/** What was entered meanwhile isn't among what was saved. */
export const forgetEntered = createAction('FORGET_ENTERED_INVENTORY', (projectId: number, saved: readonly InventoryItem[]) => ({
  payload: { projectId, saved },
}));

type Quantity = InventoryItem['quantity'];

type InventoryState = {
  /** As the platform has them. */
  items: InventoryItem[];
  loadingInventory: boolean;
  /** By project and item: what the cleaner has entered and not saved yet. */
  unsaved: Record<number, Record<number, Quantity>>;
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
    for (const { id, quantity } of saved) if (entered[id] === quantity) delete entered[id];
  });
  on.addCase(updateLoading, (state, { payload }) => {
    state.loadingInventory = payload.loading;
  });
});
