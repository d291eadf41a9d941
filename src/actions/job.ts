import { currentPosition } from '../platform/location';
import { permissions } from '../platform/permissions';
import { forgetEntered } from '../reducers/inventory';
import { markAsCompleted, type ProjectState, updateNotes } from '../reducers/project';
import type { AppThunk } from '../reducers/store';
import { completeAssignment, saveNotes, updateProjectLocationCompleted } from '../services/job';
import { fetchProjectData, type ProjectAnswer } from '../services/projects';
import { type Dayjs, dayjs } from '../utils/date';
import { deviceEvents } from '../utils/deviceEvents';
import { logError } from '../utils/logError';
import { sendOnce } from '../utils/sendOnce';
import { wait } from '../utils/timing';
import { saveEntered } from './inventory';
import { isOpenAssignment, whileProjectLoads } from './openProject';
import { changeJob, followRefusal, jobRecord } from './projects';

/** How long a completion waits for the inventory, in milliseconds. */
const INVENTORY_PATIENCE = 5000;

export const updateAssignmentNotes =
  (assignmentId: number, notes: string): AppThunk =>
  async (dispatch, getState) => {
    const save = () => saveNotes(assignmentId, notes);
    await dispatch(changeJob(jobRecord, `notes of ${assignmentId}`, save, async () => false, notes));
    if (isOpenAssignment(getState(), assignmentId)) dispatch(updateNotes(notes));
  };

type Completed = {
  project: Pick<ProjectState, 'assignmentId' | 'projectId' | 'startedAt' | 'finishedAt' | 'changeReason'>;
  /** Time when the cleaner confirmed the completion or, for an hourly job, opened its report. `finishedAt` may correct it. */
  capturedFinishedAt: Dayjs;
  checklistCompletedOnApp: boolean;
};

/** Completes a job. If an earlier attempt or another device has done so already, returns the server's record, because its times count. */
export const markAssignmentAsCompleted = ({
  project,
  capturedFinishedAt,
  checklistCompletedOnApp,
}: Completed): AppThunk<ProjectAnswer | undefined> =>
  whileProjectLoads(async (dispatch, getState) => {
    const { assignmentId, projectId, startedAt, finishedAt, changeReason } = project;
    if (!assignmentId) throw new Error('Only an assignment can be completed.');
    // Save the inventory first, because it is read-only afterwards. If that fails, the cleaner must still get paid.
    if (isOpenAssignment(getState(), assignmentId)) {
      const saving = dispatch(saveEntered({ isQuiet: true })).catch(logError);
      await Promise.race([saving, wait(INVENTORY_PATIENCE)]);
    }
    const completion = {
      startTime: inUtc(startedAt),
      endTime: inUtc(finishedAt ?? capturedFinishedAt),
      capturedEndTime: inUtc(capturedFinishedAt),
      changeReason,
      checklistCompletedOnMobileApp: checklistCompletedOnApp,
    };
    const complete = async () => void (await jobRecord.change(() => completeAssignment(assignmentId, completion)));
    const findCompleted = async () => {
      const job = await fetchProjectData(assignmentId, true);
      return job.completed && job;
    };
    // Another device may have completed the job already. Don't overwrite its times.
    const isCompleted = isOpenAssignment(getState(), assignmentId) && getState().project.completed;
    const send = () =>
      dispatch(() => sendOnce(`completion of ${assignmentId}`, complete, findCompleted)).catch((error) => dispatch(followRefusal(error)));
    const found = (isCompleted && (await findCompleted())) || (await send());
    if (isOpenAssignment(getState(), assignmentId)) dispatch(markAsCompleted());
    if (projectId) dispatch(forgetEntered(projectId));
    deviceEvents.emit('ReloadList');
    sendCompletedLocation(assignmentId).catch(logError);
    return found;
  });

/** Removes the seconds, which the cleaner doesn't see. Otherwise, 10:00:40 to 11:00 would be paid as 59 minutes. */
const inUtc = (time: ProjectState['startedAt']) => dayjs(time).utc().format('YYYY-MM-DDTHH:mm:00[Z]');

async function sendCompletedLocation(assignmentId: number) {
  if ((await permissions.location.status()) === 'granted') await updateProjectLocationCompleted(assignmentId, await currentPosition());
}
