import { setRotamintEmployees, setRotamintProjectAssignees } from '../reducers/project';
import type { AppThunk } from '../reducers/store';
import { assignEmployees, fetchAssignees, fetchEmployees } from '../services/rotamint';
import { deviceEvents } from '../utils/deviceEvents';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';
import { isOpenAssignment, whileProjectLoads } from './openProject';

const startAssignees = newestWins();

/** Loads the project's assignees from Rotamint, the sibling scheduling app. */
export const fetchRotamintAssignees = (assignmentId: number, userId: number, accessToken: string): AppThunk =>
  whileProjectLoads(async (dispatch, getState) => {
    const isNewest = startAssignees();
    const crew = await fetchAssignees({ assignmentId, userId, accessToken });
    if (isNewest() && isOpenAssignment(getState(), assignmentId)) dispatch(setRotamintProjectAssignees(crew));
  });

export const fetchRotamintEmployees = (assignmentId: number, userId: number, accessToken: string): AppThunk =>
  whileProjectLoads(async (dispatch, getState) => {
    const employees = await fetchEmployees({ assignmentId, userId, accessToken });
    if (isOpenAssignment(getState(), assignmentId)) dispatch(setRotamintEmployees(employees));
  });

/** The latest request to assign people to each project. */
const requests = new Map<number, Promise<unknown>>();

/** Resolves once this request has ended. Until then, Rotamint may return the previous assignees. */
export const whenAssigned = async (assignmentId: number) => requests.get(assignmentId)?.catch(() => {});

/** Assigns people to the project, or nobody, and reloads the assignees if it is still open. */
export const assignRotamintEmployeesToProject = (
  assignmentId: number,
  userId: number,
  assigneeIds: number[],
  accessToken: string,
): AppThunk<boolean> =>
  whileProjectLoads(async (dispatch, getState) => {
    try {
      const request = assignEmployees({ assignmentId, userId, accessToken }, assigneeIds);
      requests.set(assignmentId, request);
      await request;
    } finally {
      // Refresh even after a failure, because only the response may have been lost.
      deviceEvents.emit('RefreshHomeInfo');
      if (isOpenAssignment(getState(), assignmentId)) dispatch(fetchRotamintAssignees(assignmentId, userId, accessToken)).catch(logError);
    }
    return true;
  });
