import type { AxiosResponse } from 'axios';
import { currentPosition } from '../platform/location';
import { permissions } from '../platform/permissions';
import { setImages, updateLoading as updateLoadingImages } from '../reducers/cleaningImages';
import { setProjectInventoryItems, updateLoading as updateLoadingInventory } from '../reducers/inventory';
import { type ProjectState, updateNotes } from '../reducers/project';
import type { AppThunk } from '../reducers/store';
import { completeAssignment, fetchCleaningImages, saveNotes, updateProjectLocationCompleted } from '../services/job';
import { fetchProjectInventory } from '../services/projects';
import { type Dayjs, dayjs } from '../utils/date';
import { deviceEvents } from '../utils/deviceEvents';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';
import { isOpenAssignment, whileProjectLoads } from './openProject';

const startInventory = newestWins();
const startImages = newestWins();

/** Loads the open project's inventory. */
export const getProjectInventoryReport =
  (projectId: number): AppThunk =>
  async (dispatch, getState) => {
    const isNewest = startInventory();
    dispatch(updateLoadingInventory(true));
    try {
      const items = await fetchProjectInventory(projectId);
      if (getState().project.projectId === projectId) dispatch(setProjectInventoryItems(items));
    } finally {
      if (isNewest()) dispatch(updateLoadingInventory(false));
    }
  };

/** Loads the photos and videos of the open assignment. */
export const fetchImages =
  (assignmentId: number): AppThunk =>
  async (dispatch, getState) => {
    const isNewest = startImages();
    dispatch(updateLoadingImages(true));
    try {
      const images = await fetchCleaningImages(assignmentId);
      if (isOpenAssignment(getState(), assignmentId)) dispatch(setImages(images, assignmentId));
    } finally {
      if (isNewest()) dispatch(updateLoadingImages(false));
    }
  };

export const updateAssignmentNotes =
  (assignmentId: number, notes: string): AppThunk =>
  async (dispatch, getState) => {
    await saveNotes(assignmentId, notes);
    if (isOpenAssignment(getState(), assignmentId)) dispatch(updateNotes(notes));
  };

type Completed = {
  project: Pick<ProjectState, 'assignmentId' | 'startedAt' | 'finishedAt' | 'changeReason'>;
  /** When the cleaner said that the work was done; `finishedAt` may correct it. */
  capturedFinishedAt: Dayjs;
  checklistCompletedOnApp: boolean;
};

export const markAssignmentAsCompleted = ({ project, capturedFinishedAt, checklistCompletedOnApp }: Completed): AppThunk<AxiosResponse> =>
  whileProjectLoads(async () => {
    const { assignmentId, startedAt, finishedAt, changeReason } = project;
    if (!assignmentId) throw new Error('Only an assignment can be completed.');
    const response = await completeAssignment(assignmentId, {
      startTime: inUtc(startedAt),
      endTime: inUtc(finishedAt ?? capturedFinishedAt),
      capturedEndTime: inUtc(capturedFinishedAt),
      changeReason,
      checklistCompletedOnMobileApp: checklistCompletedOnApp,
    });
    deviceEvents.emit('RefreshHomeInfo');
    deviceEvents.emit('ReloadList');
    sendCompletedLocation(assignmentId).catch(logError);
    return response;
  });

const inUtc = (time: ProjectState['startedAt']) => dayjs(time).utc().format('YYYY-MM-DDTHH:mm:ss[Z]');

async function sendCompletedLocation(assignmentId: number) {
  if ((await permissions.location.status()) === 'granted') await updateProjectLocationCompleted(assignmentId, await currentPosition());
}
