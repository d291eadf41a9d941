import { setChecklistItems, updateLoading } from '../reducers/checklist';
import type { AppThunk } from '../reducers/store';
import { fetchProjectChecklist, type ProjectChecklist } from '../services/projects';
import { newestWins, upToDate } from '../utils/latest';
import { logError } from '../utils/logError';
import { isOpenProject } from './openProject';

const startLoad = newestWins();

/** The platform's checklists: whatever changes one there goes through `change`. */
export const checklistRecord = upToDate();

/** Loads the open project's checklist. Quietly, what shows stays until the newer is there, and nobody hears of a failure. */
export const fetchChecklistItems =
  (projectId: number, { isQuiet = false } = {}): AppThunk =>
  async (dispatch, getState) => {
    const isNewest = startLoad();
    if (!isQuiet) dispatch(updateLoading(true));
    const isWanted = () => isNewest() && isOpenProject(getState(), projectId);
    let before = getState().checklist;
    const request = () => {
      before = getState().checklist;
      return fetchProjectChecklist(projectId, { errorHandle: !isQuiet });
    };
    const read = async (): Promise<ProjectChecklist> => {
      const answer = await checklistRecord.read(request, isWanted);
      // What the cleaner has done since it was asked for may not be in it yet.
      const now = getState().checklist;
      const isUpToDate = now.items === before.items && now.imagesStillUploading[projectId] === before.imagesStillUploading[projectId];
      return isUpToDate || !isWanted() ? answer : read();
    };
    try {
      const answer = await read();
      if (isWanted()) dispatch(setChecklistItems(answer.checklistItems ?? [], projectId));
    } finally {
      if (isNewest()) dispatch(updateLoading(false));
    }
  };

/** What the host has changed of the checklist that the cleaner works by: they would end the job without a task that has come in. */
export const refreshChecklist = (): AppThunk => async (dispatch, getState) => {
  const { checklist, project } = getState();
  const { projectId } = project;
  const isShown = projectId !== null && checklist.projectId === projectId;
  if (isShown && !checklist.loading) await dispatch(fetchChecklistItems(projectId, { isQuiet: true })).catch(logError);
};
