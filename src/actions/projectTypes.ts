import { updateProjectTypes } from '../reducers/projectTypes';
import type { AppThunk } from '../reducers/store';
import { fetchProjectTypes } from '../services/projectTypes';
import { logError } from '../utils/logError';

/** Loads the project types. After a failure, the old ones stay. */
export const getAllProjectTypes = (): AppThunk => (dispatch) =>
  fetchProjectTypes().then((types) => void dispatch(updateProjectTypes(types)), logError);
