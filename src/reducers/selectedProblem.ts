/*
 * Keeps the problem that is open in detail. A problem arrives either through setSelectedProblem or
 * through an update of the problem list, and fromServer converts both in the same way. Loading a
 * problem leaves the loading flag alone, so callers switch that separately; a reset clears
 * everything.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ProblemApiModel } from '../services/problems';
import { updateSelectedProblemOnList } from './problems';
import { replaceFields } from './replaceFields';
import { initialValues, readAnswer, type ServerFields, type Stored } from './serverFields';

export const setSelectedProblem = createAction('SET_PROBLEM', (problem: ProblemApiModel) => ({ payload: { problem } }));
/**
 * Selects a problem before its data is there. The other fields keep their values until a problem
 * is loaded.
 */
export const setSelectedProblemId = createAction('SET_PROBLEM_ID', (id: number) => ({ payload: { id } }));
export const updateLoading = createAction('SET_LOADING_PROBLEM', (loading: boolean) => ({ payload: { loading } }));
export const resetSelectedProblem = createAction('RESET_SELECTED_PROBLEM');

/**
 * Holds the fields that are copied under one key each; createdAt and reporter are assembled in
 * fromServer. The initial color applies only before loading, as no row has a default. isInventory
 * starts as null, so its value isn't converted to a boolean.
 */
const fields = {
  id: ['id', null],
  property: ['property', null],
  status: ['status', null],
  title: ['title', null],
  description: ['description', null],
  color: ['color', '#000'],
  project: ['project', null],
  tags: ['tags', null],
  users: ['users', null],
  isInventory: ['is_inventory', null],
} satisfies ServerFields<ProblemApiModel>;

/**
 * Groups the server's flat date fields under createdAt, and renames the reporter's keys. createdAt
 * is an object after each load, even if some of its values are missing. A null or undefined
 * reporter passes through `&&` instead of failing on `.id`.
 */
const fromServer = (problem: ProblemApiModel) => ({
  ...readAnswer(problem, fields),
  createdAt: {
    fullDate: problem.created_at,
    formattedDayMonthDateYear: problem.created_at_date,
    formattedDateMonthYear: problem.created_at_date_month_only,
    formattedDateDay: problem.created_at_date_day_only,
    time: problem.created_at_time,
  },
  reporter: problem.reporter && {
    id: problem.reporter.id,
    name: problem.reporter.name,
    hasProfileImage: problem.reporter.has_profile_image,
    backgroundColor: problem.reporter.background_color,
    initials: problem.reporter.initials,
    imageFullUrl: problem.reporter.image_full_url,
  },
});

/**
 * Derived from the conversion, so that the state type follows when a field is added there.
 */
type Loaded = ReturnType<typeof fromServer>;

export type SelectedProblemState = Stored<ProblemApiModel, typeof fields> & {
  createdAt: Loaded['createdAt'] | null;
  reporter: Loaded['reporter'] | null;
  loadingSelectedProblem: boolean;
};

const initialState: SelectedProblemState = { ...initialValues(fields), createdAt: null, reporter: null, loadingSelectedProblem: false };

export const selectedProblem = createReducer(initialState, (on) => {
  on.addCase(setSelectedProblem, (state, { payload }) => replaceFields(state, fromServer(payload.problem)));
  // This action belongs to the problem list, and is handled here too so that the open problem
  // doesn't go stale. If problem 5 is open, an update of 8 is ignored. The comparison also matches
  // an id set by setSelectedProblemId alone, in which case the update fills in the rest.
  on.addCase(updateSelectedProblemOnList, (state, { payload: { problem } }) => {
    if (state.id === problem.id) replaceFields(state, fromServer(problem));
  });
  on.addCase(setSelectedProblemId, (state, { payload }) => {
    state.id = payload.id;
  });
  on.addCase(updateLoading, (state, { payload }) => {
    state.loadingSelectedProblem = payload.loading;
  });
  // Also sets the loading flag to false.
  on.addCase(resetSelectedProblem, () => initialState);
});
