import { useState } from 'react';
import { isOpenAssignment } from '../../../actions/openProject';
import { jobRecord, refreshOpenProject, showProject } from '../../../actions/projects';
import { useT } from '../../../hooks/useT';
import { currentPosition, regainPermission } from '../../../platform/location';
import { permissions } from '../../../platform/permissions';
import type { PermissionStatus } from '../../../platform/push';
import { storage } from '../../../platform/storage';
import { type AppThunk, useAppDispatch } from '../../../reducers/store';
import { updateProjectLocationStart, updateProjectStart } from '../../../services/job';
import { fetchProjectData, type ProjectAnswer } from '../../../services/projects';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';
import { rememberPlace } from '../../../utils/rememberPlace';
import { isRefusal } from '../../../utils/requestError';
import { sendOnce } from '../../../utils/sendOnce';
import { showSnackbar } from '../../../utils/snackbar';

const ASYNC_STORAGE_PERMISSION_KEY = 'brindlecove:do_not_ask_for_location_permission_on_project_details';
const LOCALIZATION_UNDETERMINED = 'undetermined';

/** Starts the open assignment, and sends the device's location to the server if the cleaner allows it. */
export function useStartProject(assignmentId: number | null, openStartedProject: () => void) {
  const t = useT();
  const dispatch = useAppDispatch();
  const [locationExplainModalVisible, setLocationExplainModalVisible] = useState(false);
  const [updatingProject, setUpdatingProject] = useState(false);

  /** Replaces the button with a spinner, so that it can't be pressed twice. `work` returns the job if it has started. */
  const whileUpdating = async (work: () => Promise<ProjectAnswer | undefined>) => {
    const isStillHere = rememberPlace();
    setLocationExplainModalVisible(false);
    setUpdatingProject(true);
    const started = await work().catch((error) => {
      logError(error, { userMessage: t('generalError') });
      // The host may have moved or cancelled the job.
      if (isRefusal(error)) dispatch(refreshOpenProject());
    });
    setUpdatingProject(false);
    if (!started) return;
    const { projectId } = started;
    if (isStillHere()) openStartedProject();
    else
      showSnackbar({
        type: 'success',
        message: `${t('withColon', { label: t('projectDetailsScreen.projectTitle', { projectId }) })} ${t('projectDetailsScreen.started')}`,
      });
  };

  const handleUpdateStarted = async (permission?: PermissionStatus) => {
    if (!assignmentId) return undefined;
    const started = await dispatch(startAssignment(assignmentId));
    deviceEvents.emit('ReloadList');
    if (permission) sendPosition(assignmentId, permission).catch(logError);
    return started;
  };

  return {
    locationExplainModalVisible,
    updatingProject,
    handleStartProject: () =>
      whileUpdating(async () => {
        const permission = await wantedPermission().catch(() => undefined);
        if (permission !== LOCALIZATION_UNDETERMINED) return handleUpdateStarted(permission);
        setLocationExplainModalVisible(true);
      }),
    handleAskForLocationPermission: () =>
      whileUpdating(async () => {
        const answer = await permissions.location.request().catch(() => undefined);
        // Don't pass on a refusal, or the start would ask again.
        return handleUpdateStarted(answer === 'granted' ? answer : undefined);
      }),
    handleCloseAndStart: () =>
      whileUpdating(async () => {
        storage.setItem(ASYNC_STORAGE_PERMISSION_KEY, 'false').catch(logError);
        return handleUpdateStarted();
      }),
  };
}

/** Returns undefined if the cleaner doesn't want to be asked: despite the key's name, its value is then 'false'. */
const wantedPermission = async () =>
  (await storage.getItem(ASYNC_STORAGE_PERMISSION_KEY)) === 'false' ? undefined : permissions.location.status();

/** Starts the job and returns its record. Also shows it, unless another project has been opened. */
const startAssignment =
  (assignmentId: number): AppThunk<ProjectAnswer> =>
  async (dispatch, getState) => {
    const findStarted = async () => {
      const project = await fetchProjectData(assignmentId, true);
      return project.startedAt ? project : undefined;
    };
    // A second start would delete the time worked since the first one.
    const start = () => jobRecord.change(() => updateProjectStart(assignmentId));
    // Another phone may have started the job while this one asked about the location.
    const isStarted = isOpenAssignment(getState(), assignmentId) && getState().project.startedAt;
    const project = (isStarted && (await findStarted())) || (await sendOnce(`start of ${assignmentId}`, start, findStarted));
    if (isOpenAssignment(getState(), assignmentId)) dispatch(showProject(project));
    return project;
  };

/** Call this after the start, because Android's question for the permission may stay open for long. */
async function sendPosition(assignmentId: number, permission: PermissionStatus) {
  const start = Date.now();
  if (permission === 'granted' || (await regainPermission())) await updateProjectLocationStart(assignmentId, await currentPosition(start));
}
