/*
 * Holds the loaded customer list, its search text and the price requests inside it. setCustomers
 * replaces the list as a whole; the other actions look up one customer or property in it and
 * change that in place, so what isn't loaded is ignored. Loading is reported separately, by
 * updateLoadingCustomers, because setCustomers doesn't end it.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Customer, PriceChangeRequest } from '../services/customers';

/** `query` is the search text that the list was loaded with. */
export const setCustomers = createAction('SET_CUSTOMERS', (customers: Customer[], query = '') => ({ payload: customers, meta: { query } }));
export const updateLoadingCustomers = createAction('UPDATE_LOADING_CUSTOMERS', (loading: boolean) => ({ payload: { loading } }));
export const updateForceAssign = createAction<{ customerId: number; isEnabled: boolean }>('UPDATE_FORCE_ASSIGN');

/** The cleaner has requested another price, for one project type at one property. */
export const addPriceRequest = createAction<{ propertyId: number; type?: string; request: PriceChangeRequest }>('ADD_PRICE_REQUEST');
export const removePriceRequest = createAction<{ propertyId: number; requestId: number }>('REMOVE_PRICE_REQUEST');

type CustomersState = {
  customers: Customer[];
  loadingCustomers: boolean;
  /** Search text of the loaded list. Missing before the first load. */
  query?: string;
};

const initialState: CustomersState = { customers: [], loadingCustomers: false };

export const customers = createReducer(initialState, (on) => {
  on.addCase(setCustomers, (state, { payload, meta }) => {
    state.customers = payload;
    // A list loaded without a search gets an empty string, which differs from undefined, the value
    // before the first load.
    state.query = meta.query;
  });
  on.addCase(updateLoadingCustomers, (state, { payload }) => {
    state.loadingCustomers = payload.loading;
  });
  on.addCase(updateForceAssign, (state, { payload }) => {
    const customer = state.customers.find(({ id }) => id === payload.customerId);
    // The customer may be absent from the loaded list, for example after another search.
    if (customer) customer.can_force_assign = payload.isEnabled;
  });
  on.addCase(addPriceRequest, (state, { payload: { propertyId, type, request } }) => {
    // Objects found through the draft are drafts too, so the assignment reaches the state. Only
    // prices of the given type change; the property's other prices keep their requests.
    for (const price of pricesOf(state, propertyId)) if (price.key === type) price.price_change_request = request;
  });
  on.addCase(removePriceRequest, (state, { payload: { propertyId, requestId } }) => {
    // Compares request ids, so a newer request on the same price stays. Prices without a request
    // give undefined, which equals no id.
    for (const price of pricesOf(state, propertyId)) if (price.price_change_request?.id === requestId) price.price_change_request = null;
  });
});

const pricesOf = ({ customers: all }: CustomersState, propertyId: number) =>
  all
    .flatMap(({ properties }) => properties)
    .filter(({ id }) => id === propertyId)
    .flatMap((property) => property.project_types_with_price_change_requests);
