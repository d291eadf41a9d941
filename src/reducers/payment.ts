/*
 * Stores the payout schedule, one page of the payment history, a loading flag for each, and
 * whether there is news about instant payouts. Each action overwrites one field and leaves the
 * others alone.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { PaymentHistoryPage, Payout } from '../services/payments';

/**
 * Replaces the whole schedule and doesn't end its loading; that takes
 * updateLoadingSchedule(false).
 */
export const setSchedule = createAction<Payout[]>('SET_SCHEDULE');
/**
 * Replaces the stored page together with its page numbers and total. Payments of earlier pages
 * aren't kept, unlike in the lists that use joinPages.
 */
export const setHistory = createAction<PaymentHistoryPage>('SET_HISTORY');
export const updateLoadingSchedule = createAction('UPDATE_LOADING_SCHEDULE', (loading: boolean) => ({ payload: { loading } }));
export const updateLoadingHistory = createAction('UPDATE_LOADING_HISTORY', (loading: boolean) => ({ payload: { loading } }));
export const updateHasInstantPayoutsNews = createAction('UPDATE_HAS_INSTANT_PAYOUTS_NEWS', (hasInstantPayoutsNews: boolean) => ({
  payload: { hasInstantPayoutsNews },
}));

type PaymentState = {
  loadingSchedule: boolean;
  payoutsSchedule: Payout[];
  loadingHistory: boolean;
  paymentHistory: PaymentHistoryPage;
  /** Whether to tell the cleaner that instant payouts are now enabled. */
  hasInstantPayoutsNews: boolean;
};

/**
 * The history starts as an empty first page rather than null, so it can be read before anything is
 * loaded.
 */
const initialState: PaymentState = {
  loadingSchedule: false,
  payoutsSchedule: [],
  loadingHistory: false,
  paymentHistory: { payments: [], currentPage: 1, lastPage: 1, total: 0 },
  hasInstantPayoutsNews: false,
};

export const payment = createReducer(initialState, (on) => {
  on.addCase(setSchedule, (state, { payload }) => {
    state.payoutsSchedule = payload;
  });
  on.addCase(setHistory, (state, { payload }) => {
    state.paymentHistory = payload;
  });
  on.addCase(updateLoadingSchedule, (state, { payload }) => {
    state.loadingSchedule = payload.loading;
  });
  on.addCase(updateLoadingHistory, (state, { payload }) => {
    state.loadingHistory = payload.loading;
  });
  on.addCase(updateHasInstantPayoutsNews, (state, { payload }) => {
    state.hasInstantPayoutsNews = payload.hasInstantPayoutsNews;
  });
});
