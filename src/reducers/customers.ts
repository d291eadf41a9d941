import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Customer } from '../services/customers';

export const setCustomers = createAction<Customer[]>('SET_CUSTOMERS');
export const updateLoadingCustomers = createAction('UPDATE_LOADING_CUSTOMERS', (loading: boolean) => ({ payload: { loading } }));

type CustomersState = { customers: Customer[]; loadingCustomers: boolean };

const initialState: CustomersState = { customers: [], loadingCustomers: false };

export const customers = createReducer(initialState, (on) => {
  on.addCase(setCustomers, (state, { payload }) => {
    state.customers = payload;
  });
  on.addCase(updateLoadingCustomers, (state, { payload }) => {
    state.loadingCustomers = payload.loading;
  });
});
