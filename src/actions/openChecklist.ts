import { setChecklistItems, updateLoading } from '../reducers/checklist';
import type { AppThunk } from '../reducers/store';
import { fetchProjectChecklist } from '../services/projects';
import { newestWins, upToDate } from '../utils/latest';
import { logError } from '../utils/logError';
import { isOpenProject } from './openProject';

const startLoad = newestWins();

/** Prevents stale loads of checklists. Wrap changes in `change`, or a load in flight may undo them on the screen. */
export const checklistRecord = upToDate();

/** Loads the open project's checklist. `isQuiet` hides the loading indicator and error messages. */
export const fetchChecklistItems =
  (projectId: number, { isQuiet = false } = {}): AppThunk =>
  async (dispatch, getState) => {
    const isNewest = startLoad();
    if (!isQuiet) dispatch(updateLoading(true));
    const isWanted = () => isNewest() && isOpenProject(getState(), projectId);
    try {
      const answer = await checklistRecord.read(() => fetchProjectChecklist(projectId, { errorHandle: !isQuiet }), isWanted);
      if (isWanted()) dispatch(setChecklistItems(answer.checklistItems ?? [], projectId));
    } finally {
      if (isNewest()) dispatch(updateLoading(false));
    }
  };

/** Reloads the checklist after changes by the host, so that the cleaner doesn't complete the job without a new task. */
export const refreshChecklist = (): AppThunk => async (dispatch, getState) => {
  const { checklist, project } = getState();
  const { projectId } = project;
  const isShown = projectId !== null && checklist.projectId === projectId;
  if (isShown && !checklist.loading) await dispatch(fetchChecklistItems(projectId, { isQuiet: true })).catch(logError);
};
