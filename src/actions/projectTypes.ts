import { updateProjectTypes } from '../reducers/projectTypes';
import type { AppThunk } from '../reducers/store';
import { fetchProjectTypes } from '../services/projectTypes';
import { logError } from '../utils/logError';

/** Loads the kinds of projects that the platform offers. After a failure those of an earlier load stay. */
export const getAllProjectTypes = (): AppThunk => (dispatch) =>
  fetchProjectTypes().then((types) => void dispatch(updateProjectTypes(types)), logError);
