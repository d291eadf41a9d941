import { createAction, createReducer } from '@reduxjs/toolkit';
import type { InventoryItem } from '../services/job';

export const setProjectInventoryItems = createAction('SET_PROJECT_INVENTORY_ITEMS', (projectInventoryItems: InventoryItem[]) => ({
  payload: { projectInventoryItems },
}));
export const updateLoading = createAction('SET_LOADING_INVENTORY', (loading: boolean) => ({ payload: { loading } }));

type InventoryState = { items: InventoryItem[]; loadingInventory: boolean };

const initialState: InventoryState = { items: [], loadingInventory: false };

export const inventory = createReducer(initialState, (on) => {
  on.addCase(setProjectInventoryItems, (state, { payload }) => {
    state.items = payload.projectInventoryItems;
  });
  on.addCase(updateLoading, (state, { payload }) => {
    state.loadingInventory = payload.loading;
  });
});
