/*
 * Stores the list of price change requests and whether it is loading. The two are independent:
 * setting the list replaces it whole and leaves the flag as it is, so the flag must be cleared
 * with its own action.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { PriceChangeRequest } from '../services/customers';

export const setPriceChangeRequest = createAction<PriceChangeRequest[]>('SET_PRICE_CHANGE_REQUEST');
export const updateLoadingPriceChangeRequest = createAction('UPDATE_LOADING_PRICE_CHANGE_REQUEST', (loading: boolean) => ({
  payload: { loading },
}));

type PriceChangeRequestsState = { priceChangeRequest: PriceChangeRequest[]; loadingRequest: boolean };

const initialState: PriceChangeRequestsState = { priceChangeRequest: [], loadingRequest: false };

export const priceChangeRequests = createReducer(initialState, (on) => {
  on.addCase(setPriceChangeRequest, (state, { payload }) => {
    state.priceChangeRequest = payload;
  });
  on.addCase(updateLoadingPriceChangeRequest, (state, { payload }) => {
    state.loadingRequest = payload.loading;
  });
});
