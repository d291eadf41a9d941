import { resetChecklistState } from '../reducers/checklist';
import { setImages } from '../reducers/cleaningImages';
import { forgetEntered, setProjectInventoryItems } from '../reducers/inventory';
import {
  hideConfirmAcceptModal,
  hideConfirmRejectModal,
  type ProjectState,
  setProject,
  setRotamintEmployees,
  setRotamintProjectAssignees,
  showConfirmAcceptModal,
  showConfirmRejectModal,
  updateChangeReason,
  updateFinishedAt,
  updateLoading,
  updateStartedAt,
} from '../reducers/project';
import type { AppThunk } from '../reducers/store';
import { type AcceptAnswer, acceptOffer, type ProjectAssistant, rejectOffer } from '../services/projectOffers';
import { type CalendarEvent, fetchProjectIds, type ProjectAnswer, fetchProjectData as requestProject } from '../services/projects';
import { dayjs, minutesBetween } from '../utils/date';
import { deviceEvents } from '../utils/deviceEvents';
import { newestWins, upToDate } from '../utils/latest';
import { logError } from '../utils/logError';
import { navigate } from '../utils/navigation';
import { rememberPlace } from '../utils/rememberPlace';
import { isGone, isOutdated } from '../utils/requestError';
import { sendOnce } from '../utils/sendOnce';
import { showSnackbar } from '../utils/snackbar';
import { t } from '../utils/translation';
import { refreshChecklist } from './openChecklist';
import { whileProjectLoads } from './openProject';

const startLoad = newestWins();
const startRefresh = newestWins();

/** Prevents stale loads of a job. Wrap changes in `change`, or a load in flight may undo them on the screen. */
export const jobRecord = upToDate();

/** Opens a project. A stale response for an earlier one is dropped. */
const openProject =
  (request: AppThunk<ProjectAnswer>): AppThunk<ProjectAnswer> =>
  async (dispatch) => {
    const isNewest = startLoad();
    // Makes a refresh in flight stale.
    startRefresh();
    dispatch(updateLoading(true));
    try {
      const project = await jobRecord.read(() => dispatch(request));
      if (isNewest()) dispatch(showProject(project));
      return project;
    } finally {
      if (isNewest()) dispatch(updateLoading(false));
    }
  };

/** Stores a project, and removes the data of the previous one. */
export const showProject =
  (project: ProjectAnswer): AppThunk =>
  async (dispatch, getState) => {
    const shown = getState().project;
    dispatch(setProject(project));
    // It may have been completed on another device.
    if (project.completed) dispatch(forgetEntered(project.projectId));
    if (shown.projectId === project.projectId) {
      // The server's record doesn't contain the crew, the cleaner's changes for the completion, or an open question.
      dispatch(keepCrew(shown));
      dispatch(keepCompletion(shown));
      dispatch(keepQuestion(shown));
      return;
    }
    dispatch(resetChecklistState());
    dispatch(setProjectInventoryItems([]));
    if (project.isAssignment) dispatch(setImages([], project.id, false));
  };

export const keepCrew =
  ({ rotamint_project_assignees: assignees, rotamint_employees }: ProjectState): AppThunk =>
  async (dispatch) => {
    dispatch(setRotamintProjectAssignees({ assignees }));
    dispatch(setRotamintEmployees(rotamint_employees));
  };

const terms = ['priceLocalized', 'projectStart', 'projectEnd'] as const;

/** Restores the question about an offer, unless it asks whether to accept the open offer, and its price or time has changed. */
const keepQuestion =
  ({ projectOfferId, offeredProjectId, ...shown }: ProjectState): AppThunk =>
  async (dispatch, getState) => {
    if (projectOfferId === null) return;
    const { project } = getState();
    const areTermsKept = projectOfferId !== project.id || terms.every((term) => shown[term] === project[term]);
    if (shown.showConfirmAcceptModal && areTermsKept) dispatch(showConfirmAcceptModal(projectOfferId, offeredProjectId));
    if (shown.showConfirmRejectModal) dispatch(showConfirmRejectModal(projectOfferId, offeredProjectId));
  };

/** Closes the question whether to accept an offer if its price or time has changed in a reloaded list. */
export const closeOutdatedQuestion =
  (before: readonly CalendarEvent[], now: readonly CalendarEvent[]): AppThunk =>
  async (dispatch, getState) => {
    const { showConfirmAcceptModal, projectOfferId } = getState().project;
    if (!showConfirmAcceptModal) return;
    const [asked, offer] = [before, now].map((events) => events.find(({ id, accepted }) => id === projectOfferId && !accepted));
    if (asked && terms.some((term) => asked[term] !== offer?.[term])) dispatch(hideConfirmAcceptModal());
  };

/** Opens an assignment or an offer by its own id. */
export const fetchProjectData = (id: number | string, isAssignment: boolean, deleted = false) =>
  openProject(() => requestProject(id, isAssignment, deleted));

/** Reloads the open project without a loading indicator or error messages. */
const refreshProject =
  (id: number, isAssignment: boolean): AppThunk =>
  async (dispatch, getState) => {
    const isNewest = startRefresh();
    // A job that was deleted after its completion can still be viewed.
    const isCompleted = Boolean(getState().project.completed);
    const answer = await jobRecord.read(() => requestProject(id, isAssignment, isCompleted, false));
    const { project } = getState();
    if (!isNewest() || project.id !== id || Boolean(project.isAssignment) !== isAssignment) return;
    dispatch(showProject(answer));
    dispatch(updateLoading(project.loading));
    // The job was started or completed on another device.
    if (answer.projectStatus !== project.projectStatus) deviceEvents.emit('RefreshHomeInfo');
  };

export const refreshAssignment = (id: number) => refreshProject(id, true);

/** Reloads the open job or offer, e.g. after a push message or a refusal. Its screens show a message if it is gone. */
export const refreshOpenProject = (): AppThunk => async (dispatch, getState) => {
  const { id, isAssignment } = getState().project;
  if (!id) return;
  dispatch(refreshChecklist());
  await dispatch(refreshProject(id, Boolean(isAssignment))).catch((error) => {
    logError(error);
    const isOwnAnswer = !isAssignment && isAnswered({ itemId: id });
    if (isGone(error) && !isOwnAnswer) deviceEvents.emit('ProjectGone', id);
  });
};

/** Reloads the open job if `error` means that the host has changed or cancelled it. Rethrows `error`. */
export const followRefusal =
  (error: unknown): AppThunk<never> =>
  async (dispatch) => {
    if (isOutdated(error)) dispatch(refreshOpenProject());
    throw error;
  };

/** Changes the open job, without duplicates after a lost response. `sending` are the arguments of `sendOnce`. */
export const changeJob =
  <Answer, Taken>(record: ReturnType<typeof upToDate>, ...sending: Parameters<typeof sendOnce<Answer, Taken>>): AppThunk<Answer | Taken> =>
  (dispatch) =>
    record.change(() => sendOnce(...sending)).catch((error) => dispatch(followRefusal(error)));

/** Tells the cleaner that the host has cancelled the job, or given it to somebody else. */
export const tellGone = () => showSnackbar({ type: 'info', message: t('projectDetailsScreen.noLongerAvailable') });

/** Shows a message if the job is gone, because the common one would ask the cleaner to try again. */
export function tellIfGone(error: unknown): boolean {
  if (isGone(error)) tellGone();
  return isGone(error);
}

type CompletionTimes = Pick<ProjectState, 'startedAt' | 'recordedStart' | 'finishedAt' | 'changeReason'>;

/** Whether the cleaner has picked another start time than the recorded one. */
export const isStartChanged = ({ startedAt, recordedStart }: Pick<ProjectState, 'startedAt' | 'recordedStart'>) =>
  Boolean(startedAt) && minutesBetween(recordedStart, startedAt) !== 0;

/** Restores the cleaner's changes for the completion, which the server doesn't know yet. */
export const keepCompletion =
  (times: CompletionTimes): AppThunk =>
  async (dispatch) => {
    if (isStartChanged(times)) dispatch(updateStartedAt(dayjs(times.startedAt)));
    if (times.finishedAt) dispatch(updateFinishedAt(times.finishedAt));
    if (times.changeReason) dispatch(updateChangeReason(times.changeReason));
  };

/** Opens a project by its id: the assignment, or the offer if it isn't accepted yet. */
export const fetchProjectOffer = (projectId: number | string) =>
  openProject(async (dispatch) => {
    const { assignment_id, offer_id } = await fetchProjectIds(projectId);
    return dispatch(() => requestProject(assignment_id || offer_id, Boolean(assignment_id), true));
  });

/** Offers that the cleaner has answered since the app started, as `offer 5`. After a rejection, also the project, as `project 105`. */
const answered = new Set<string>();

async function rememberAnswer<Answer>(names: string[], sending: Promise<Answer>): Promise<Answer> {
  for (const name of names) answered.add(name);
  try {
    return await sending;
  } catch (error) {
    for (const name of names) answered.delete(name);
    throw error;
  }
}

/** Whether the cleaner has answered the offer, and needs no message that it is gone. */
export const isAnswered = ({ itemId, projectId }: { itemId?: unknown; projectId?: unknown }) =>
  answered.has(`offer ${itemId}`) || answered.has(`project ${projectId}`);

/** Answers an offer. Refreshes the home screen even after a failure: the offer may be gone, or only the response was lost. */
const answerOffer = (answer: AppThunk): AppThunk =>
  whileProjectLoads(async (...store) => {
    try {
      await answer(...store);
      deviceEvents.emit('ReloadList');
    } finally {
      deviceEvents.emit('RefreshHomeInfo');
    }
  });

/** Accepts an offer. Throws the server's message if it refuses. */
export const acceptProjectOffer = (projectOfferId: number): AppThunk =>
  answerOffer(async (dispatch, getState) => {
    const { offeredProjectId } = getState().project;
    const isStillHere = rememberPlace();
    dispatch(hideConfirmAcceptModal());
    /** Returns an empty response if the offer has become a job. */
    const findAcceptance = async () => {
      const { assignment_id } = offeredProjectId ? await fetchProjectIds(offeredProjectId) : {};
      return assignment_id ? {} : undefined;
    };
    const accept = async (): Promise<AcceptAnswer> => {
      const answer: AcceptAnswer = await sendOnce(`acceptance of ${projectOfferId}`, () => acceptOffer(projectOfferId), findAcceptance);
      // The cleaner may have accepted the offer on another device.
      const isRefused = answer.status === false && !(await findAcceptance().catch(logError));
      if (isRefused) throw answer.message || new Error('The platform has refused the offer without a reason.');
      return answer;
    };
    const { projectAssistant } = await rememberAnswer([`offer ${projectOfferId}`], accept());
    if (!isStillHere()) return;
    if (projectAssistant?.hasFirstMarketplaceAssignment) showFirstAccepted(projectAssistant);
    else showProjects();
  });

export const rejectProjectOffer = (projectOfferId: number): AppThunk =>
  answerOffer(async (dispatch, getState) => {
    const { offeredProjectId } = getState().project;
    const isStillHere = rememberPlace();
    dispatch(hideConfirmRejectModal());
    const isTakenAway = async () => offeredProjectId !== null && (await fetchProjectIds(offeredProjectId).then(() => false, isGone));
    const sending = sendOnce(`rejection of ${projectOfferId}`, () => rejectOffer(projectOfferId), isTakenAway);
    await rememberAnswer([`offer ${projectOfferId}`, `project ${offeredProjectId}`], sending);
    if (isStillHere()) showProjects();
  });

/** Opens the screen about the first project for a new marketplace customer. */
const showFirstAccepted = ({ customers, channelExternalId }: ProjectAssistant) =>
  navigate({ stack: 'ProjectsStack', screen: 'FirstMarketplaceProjectAcceptedScreen' }, { customers, channelExternalId });

const showProjects = () => navigate({ stack: 'ProjectsStack', screen: 'CalendarScreen' });
