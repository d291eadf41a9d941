/*
 * Holds the sort order and star ratings chosen for the review list, starting with all ratings in
 * descending order.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

export type ReviewFilter = { sortBy: 'ASC' | 'DESC'; starRatingFilters: number[] };

export const setFilter = createAction('SET_FILTER', (filter: ReviewFilter) => ({ payload: { filter } }));

const initialState: ReviewFilter = { sortBy: 'DESC', starRatingFilters: [1, 2, 3, 4, 5] };

export const reviewFilter = createReducer(initialState, (on) => {
  // Replaces the filter as a whole, so callers must pass both fields.
  on.addCase(setFilter, (_, { payload }) => payload.filter);
});
