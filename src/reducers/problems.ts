/*
 * Keeps a property's problems as one list built up from pages, with separate loading flags for the
 * first and later pages. A fetched page updates the list, the paging fields and canEdit, and
 * clears an earlier error. An edited problem is replaced in the list without fetching again.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ProblemApiModel } from '../services/problems';
import { joinPages } from './joinPages';
import { replaceFields } from './replaceFields';

type ProblemsPage = {
  propertyId: number;
  problems: ProblemApiModel[];
  canEdit?: boolean;
  currentPage: number;
  lastPage: number;
  total: number;
};

export const setProblems = createAction<ProblemsPage>('SET_PROBLEMS');
export const updateLoading = createAction('SET_LOADING_PROBLEMS', (loading: boolean, page: number) => ({ payload: { loading, page } }));
export const updateSelectedProblemOnList = createAction('UPDATE_SELECTED_PROBLEM_ON_LIST', (problem: ProblemApiModel) => ({
  payload: { problem },
}));
export const errorWhileFetchingProblems = createAction('ERROR_WHILE_FETCHING_PROBLEMS');

type ProblemsState = {
  propertyId: number | null;
  /** The property's open problems, as far as they are loaded. */
  list: ProblemApiModel[];
  loadingProblems: boolean;
  loadingMoreProblems: boolean;
  canEdit: boolean;
  error: boolean;
  page: number;
  lastPage: number;
  total: number;
};

const initialState: ProblemsState = {
  propertyId: null,
  list: [],
  loadingProblems: false,
  loadingMoreProblems: false,
  canEdit: false,
  error: false,
  page: 1,
  lastPage: 1,
  total: 0,
};

export const problems = createReducer(initialState, (on) => {
  on.addCase(setProblems, (state, { payload }) => {
    // A page without canEdit keeps the stored permission. The default applies only to undefined,
    // so an explicit false is stored.
    const { propertyId, currentPage, lastPage, total, canEdit = state.canEdit } = payload;
    // Later pages must belong to the same property as the list they are joined to. Page 1 starts a
    // new list.
    const list = currentPage === 1 ? payload.problems : joinPages(state.list, payload.problems);
    replaceFields(state, { propertyId, list, canEdit, error: false, page: currentPage, lastPage, total });
  });
  on.addCase(updateLoading, (state, { payload: { loading, page } }) => {
    state[page === 1 ? 'loadingProblems' : 'loadingMoreProblems'] = loading;
  });
  on.addCase(updateSelectedProblemOnList, (state, { payload: { problem } }) => {
    // The problem keeps its place. If its id isn't loaded, the list stays the same and nothing is
    // added.
    state.list = state.list.map((one) => (one.id === problem.id ? problem : one));
  });
  on.addCase(errorWhileFetchingProblems, (state) => {
    // The problems loaded so far stay in the list, and the next setProblems resets the error.
    state.error = true;
  });
});
