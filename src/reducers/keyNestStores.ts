/*
 * Caches key availability by listing, so that a reader can tell how old it is. A new answer
 * replaces the listing's previous one.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import dayjs, { type Dayjs } from 'dayjs';
import type { KeyAvailability } from '../services/job';

/**
 * Object keys are strings, so 5 and '5' share an entry.
 */
type ListingId = number | string;

export const addKeyNestStore = createAction('ADD_KEYNEST_STORE', (listingId: ListingId, data: KeyAvailability) => ({
  payload: { listingId, data },
}));

/** The last known availability of each listing's key, with the time of the response. */
type KeyNestStoresState = { stores: Record<ListingId, { data: KeyAvailability; lastUpdated: Dayjs }> };

const initialState: KeyNestStoresState = { stores: {} };

export const keyNestStores = createReducer(initialState, (on) => {
  on.addCase(addKeyNestStore, (state, { payload }) => {
    // The time is taken here, when the action is reduced.
    state.stores[payload.listingId] = { data: payload.data, lastUpdated: dayjs() };
  });
});
