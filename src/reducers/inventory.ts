import { createAction, createReducer } from '@reduxjs/toolkit';
import type { InventoryItem } from '../services/job';

export const setProjectInventoryItems = createAction('SET_PROJECT_INVENTORY_ITEMS', (projectInventoryItems: InventoryItem[]) => ({
  payload: { projectInventoryItems },
}));
export const updateLoading = createAction('SET_LOADING_INVENTORY', (loading: boolean) => ({ payload: { loading } }));
export const keepEntered = createAction('KEEP_ENTERED_INVENTORY', (projectId: number, entered: Entered) => ({
  payload: { projectId, entered },
}));

/** Quantities by item. */
export type Entered = Readonly<Record<number, InventoryItem['quantity']>>;

type InventoryState = {
  items: InventoryItem[];
  loadingInventory: boolean;
  /** By project: what the cleaner had entered and not saved when something led away from it. */
  unsaved: Record<number, Entered>;
};

const initialState: InventoryState = { items: [], loadingInventory: false, unsaved: {} };

export const inventory = createReducer(initialState, (on) => {
  on.addCase(setProjectInventoryItems, (state, { payload }) => {
    state.items = payload.projectInventoryItems;
  });
  on.addCase(keepEntered, (state, { payload }) => {
    state.unsaved[payload.projectId] = payload.entered;
  });
  on.addCase(updateLoading, (state, { payload }) => {
    state.loadingInventory = payload.loading;
  });
});
