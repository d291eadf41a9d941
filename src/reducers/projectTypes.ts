/*
 * Stores the project types in display order, sorted once when they arrive so that readers need no
 * sorting.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ProjectType } from '../services/projects';
import { compareTexts } from '../utils/wording';

export const updateProjectTypes = createAction('UPDATE_PROJECT_TYPES', (projectTypes: ProjectType[]) => ({ payload: { projectTypes } }));

const CLEANING_ID = 1;

const initialState: { projectTypes: ProjectType[] } = { projectTypes: [] };

export const projectTypes = createReducer(initialState, (on) => {
  on.addCase(updateProjectTypes, (state, { payload }) => {
    // Sorts a copy, because `sort` would reorder the array inside the action.
    state.projectTypes = [...payload.projectTypes].sort(cleaningFirst);
  });
});

/**
 * If `one` has id 1, the subtraction gives 0 - 1 = -1 and it goes first. Between two other types
 * it gives 0, so the names decide.
 */
const cleaningFirst = (one: ProjectType, other: ProjectType) =>
  Number(other.id === CLEANING_ID) - Number(one.id === CLEANING_ID) || compareTexts(one.translated_key, other.translated_key);
