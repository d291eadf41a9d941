import { updateProjectTypes } from '../reducers/projectTypes';
import type { AppThunk } from '../reducers/store';
import type { ErrorHandling } from '../services/http';
import { fetchProjectTypes } from '../services/projectTypes';
import { deviceEvents } from '../utils/deviceEvents';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';

const startLoad = newestWins();

/** Loads the project types. After a failure, the old ones stay. */
export const getAllProjectTypes =
  (config?: ErrorHandling): AppThunk =>
  async (dispatch) => {
    const isNewest = startLoad();
    const types = await fetchProjectTypes(config).catch(logError);
    if (types && isNewest()) dispatch(updateProjectTypes(types));
  };

/** Reloads the project types and the lists of projects after a change of language, because the server translates them. */
export const reloadTranslated = (): AppThunk => (dispatch) => {
  deviceEvents.emit('ReloadList');
  return dispatch(getAllProjectTypes({ errorHandle: false }));
};
