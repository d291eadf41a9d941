/*
 * Keeps the cleaner's score metrics in the store under the app's own field names, together with
 * the status of their first load. An answer passes through the `fields` table before it is merged
 * into the state, and marks the score as loaded. From then on, status updates have no effect.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ScoreMetricsAnswer } from '../services/profile';
import { replaceFields } from './replaceFields';
import { initialValues, readAnswer, type ServerFields, type Stored } from './serverFields';

export const setScoreMetrics = createAction('SET_CLEANER_PROFILE', (cleanerProfile?: ScoreMetricsAnswer) => ({
  payload: { cleanerProfile },
}));

/** Status of the first load. Once loaded, the score stays available even if a later load fails. */
export type ScoreStatus = 'loading' | 'loaded' | 'failed';

export const updateScoreStatus = createAction<ScoreStatus>('UPDATE_SCORE_STATUS');

/**
 * Maps each state field to its key in the server's answer and its default value. The initial state
 * and the reading of answers both use this table, so a new metric needs just one entry here.
 */
const fields = {
  scoreLevel: ['score_level', 'no_access'],
  scoreState: ['score_state', null],
  customersRetained: ['customers_retained', 0],
  customersRetainedState: ['customers_retained_state', null],
  customersPercentage: ['customers_percentage', 0],
  responseTime: ['response_time', 0],
  responseTimeState: ['response_time_state', null],
  responsePercentage: ['response_percentage', 0],
  lastScoreMetricDate: ['last_score_metric_date', null],
  lastScoreMetricLevel: ['last_score_metric_level', null],
  nextUpdate: ['next_update', null],
} satisfies ServerFields<ScoreMetricsAnswer>;

export type CleanerProfileState = Stored<ScoreMetricsAnswer, typeof fields> & { scoreStatus: ScoreStatus };

const initialState: CleanerProfileState = { ...initialValues(fields), scoreStatus: 'loading' };

export const cleanerProfile = createReducer(initialState, (on) => {
  on.addCase(setScoreMetrics, (state, { payload }) => {
    const metrics = readAnswer(payload.cleanerProfile ?? {}, fields);
    // Undefined values are dropped first, so that they can't overwrite a metric that the state
    // already holds.
    replaceFields(state, Object.fromEntries(Object.entries(metrics).filter(([, value]) => value !== undefined)));
    state.scoreStatus = 'loaded';
  });
  on.addCase(updateScoreStatus, (state, { payload }) => {
    // A failed first load can go back to 'loading' and be retried, but 'failed' after 'loaded' is
    // ignored.
    if (state.scoreStatus !== 'loaded') state.scoreStatus = payload;
  });
});
