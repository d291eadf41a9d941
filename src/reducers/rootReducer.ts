import { combineReducers, createAction, type UnknownAction } from '@reduxjs/toolkit';
import { contractor } from './contractor';
import { navigation } from './navigation';
import { project } from './project';

/** Empties the whole store, so that the next cleaner finds nothing of the last one. */
export const logOut = createAction('LOG_OUT');

const slices = combineReducers({
  contractor,
  project,
  navigation,
});

export type RootState = ReturnType<typeof slices>;

const resetState = slices(undefined, { type: '' });

export const rootReducer = (state: RootState | undefined, action: UnknownAction): RootState =>
  slices(logOut.match(action) ? resetState : state, action);
