import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Customer } from '../services/customers';

/** `query` is the search text that has found them. */
export const setCustomers = createAction('SET_CUSTOMERS', (customers: Customer[], query = '') => ({ payload: customers, meta: { query } }));
export const updateLoadingCustomers = createAction('UPDATE_LOADING_CUSTOMERS', (loading: boolean) => ({ payload: { loading } }));
export const updateForceAssign = createAction<{ customerId: number; isEnabled: boolean }>('UPDATE_FORCE_ASSIGN');

type CustomersState = {
  customers: Customer[];
  loadingCustomers: boolean;
  /** The search text that has found the list; absent before the first load. */
  query?: string;
};

const initialState: CustomersState = { customers: [], loadingCustomers: false };

export const customers = createReducer(initialState, (on) => {
  on.addCase(setCustomers, (state, { payload, meta }) => {
    state.customers = payload;
    state.query = meta.query;
  });
  on.addCase(updateLoadingCustomers, (state, { payload }) => {
    state.loadingCustomers = payload.loading;
  });
  on.addCase(updateForceAssign, (state, { payload }) => {
    const customer = state.customers.find(({ id }) => id === payload.customerId);
    if (customer) customer.can_force_assign = payload.isEnabled;
  });
});
