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
const startRead = newestWins();

/** The platform's record of a job: whatever changes it there goes through `change`. */
export const jobRecord = upToDate();

/** Opens a project. The answer for one that was opened before it is dropped. */
const openProject =
  (request: () => Promise<ProjectAnswer>): AppThunk<ProjectAnswer> =>
  async (dispatch) => {
    const isNewest = startLoad();
    startRead();
    dispatch(updateLoading(true));
    try {
      const project = await jobRecord.read(request);
      if (isNewest()) dispatch(showProject(project));
      return project;
    } finally {
      if (isNewest()) dispatch(updateLoading(false));
    }
  };

/** Puts a record into the store, and takes out what belongs to the project that was open before. */
export const showProject =
  (project: ProjectAnswer): AppThunk =>
  async (dispatch, getState) => {
    const shown = getState().project;
    dispatch(setProject(project));
    // Perhaps on another phone.
    if (project.completed) dispatch(forgetEntered(project.projectId));
    if (shown.projectId === project.projectId) {
      // The platform's record has neither the crew, nor what the cleaner has changed for the job's completion, nor what they are asked.
      dispatch(keepCrew(shown));
      dispatch(keepCompletion(shown));
      dispatch(keepQuestion(shown));
      return;
    }
    dispatch(resetChecklistState());
    dispatch(setProjectInventoryItems([]));
    if (project.isAssignment) dispatch(setImages([], project.id, false));
  };

/** Who does the job, and who could. */
export const keepCrew =
  ({ rotamint_project_assignees: assignees, rotamint_employees }: ProjectState): AppThunk =>
  async (dispatch) => {
    dispatch(setRotamintProjectAssignees({ assignees }));
    dispatch(setRotamintEmployees(rotamint_employees));
  };

const terms = ['priceLocalized', 'projectStart', 'projectEnd'] as const;

/** The question about an offer, whose card may stand in a list: only its answer ends it, or another price or time than it was asked at. */
const keepQuestion =
  ({ projectOfferId, offeredProjectId, ...shown }: ProjectState): AppThunk =>
  async (dispatch, getState) => {
    if (projectOfferId === null) return;
    const { project } = getState();
    const areTermsKept = projectOfferId !== project.id || terms.every((term) => shown[term] === project[term]);
    if (shown.showConfirmAcceptModal && areTermsKept) dispatch(showConfirmAcceptModal(projectOfferId, offeredProjectId));
    if (shown.showConfirmRejectModal) dispatch(showConfirmRejectModal(projectOfferId, offeredProjectId));
  };

/** In a list that was read again the question whether to accept an offer goes with the price or the time that it was asked at. */
export const askAnew =
  (before: readonly CalendarEvent[], now: readonly CalendarEvent[]): AppThunk =>
  async (dispatch, getState) => {
    const { showConfirmAcceptModal, projectOfferId } = getState().project;
    if (!showConfirmAcceptModal) return;
    const [asked, offer] = [before, now].map((events) => events.find(({ id, accepted }) => id === projectOfferId && !accepted));
    if (asked && terms.some((term) => asked[term] !== offer?.[term])) dispatch(hideConfirmAcceptModal());
  };

/** Opens an assignment, or else an offer, by its own id. */
export const fetchProjectData = (id: number | string, isAssignment: boolean, deleted = false) =>
  openProject(() => requestProject(id, isAssignment, deleted));

/** The open project as it is by now, without a loader over what the cleaner looks at, nor a word when it can't be had. */
const refreshProject =
  (id: number, isAssignment: boolean): AppThunk =>
  async (dispatch, getState) => {
    const isNewest = startRead();
    // One that was deleted after it was done is still to be seen.
    const isDeleted = Boolean(getState().project.deletedAt);
    const answer = await jobRecord.read(() => requestProject(id, isAssignment, isDeleted, false));
    const { project } = getState();
    if (!isNewest() || project.id !== id || Boolean(project.isAssignment) !== isAssignment) return;
    dispatch(showProject(answer));
    dispatch(updateLoading(project.loading));
    // Begun or ended without this phone's knowing.
    if (answer.projectStatus !== project.projectStatus) deviceEvents.emit('RefreshHomeInfo');
  };

export const refreshAssignment = (id: number) => refreshProject(id, true);

/** After word from the host, a refusal, or a while away: the open job or offer as it is by now. Its screens tell when it is gone. */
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

/** For a change of the open job that has failed: its host may have called the job off. Fails as the change did. */
export const followRefusal =
  (error: unknown): AppThunk<never> =>
  async (dispatch) => {
    if (isOutdated(error)) dispatch(refreshOpenProject());
    throw error;
  };

/** Sends a change of the open job, once also when its answer gets lost. `sending` goes to `sendOnce`. */
export const changeJob =
  <Answer, Taken>(record: ReturnType<typeof upToDate>, ...sending: Parameters<typeof sendOnce<Answer, Taken>>): AppThunk<Answer | Taken> =>
  (dispatch) =>
    record.change(() => sendOnce(...sending)).catch((error) => dispatch(followRefusal(error)));

/** Of a job that its host has called off, or given to somebody else. */
export const tellGone = () => showSnackbar({ type: 'info', message: t('projectDetailsScreen.noLongerAvailable') });

/** The common message would have the cleaner try again. */
export function tellIfGone(error: unknown): boolean {
  if (isGone(error)) tellGone();
  return isGone(error);
}

type CompletionTimes = Pick<ProjectState, 'startedAt' | 'recordedStart' | 'finishedAt' | 'changeReason'>;

/** Whether the cleaner has picked another start than the platform's own. */
export const isStartChanged = ({ startedAt, recordedStart }: Pick<ProjectState, 'startedAt' | 'recordedStart'>) =>
  Boolean(startedAt) && minutesBetween(recordedStart, startedAt) !== 0;

/** Puts back what the cleaner has changed for the job's completion, which the platform doesn't know yet. */
export const keepCompletion =
  (times: CompletionTimes): AppThunk =>
  async (dispatch) => {
    if (isStartChanged(times)) dispatch(updateStartedAt(dayjs(times.startedAt)));
    if (times.finishedAt) dispatch(updateFinishedAt(times.finishedAt));
    if (times.changeReason) dispatch(updateChangeReason(times.changeReason));
  };

/** Opens whatever the cleaner has of a project: the assignment, or the offer. */
export const fetchProjectOffer = (projectId: number | string) =>
  openProject(async () => {
    const { assignment_id, offer_id } = await fetchProjectIds(projectId);
    return requestProject(assignment_id || offer_id, Boolean(assignment_id), true);
  });

/** What the cleaner has answered since the app started, or is just answering: `offer 5`, and of a rejected one also `project 105`. */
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

/** That an offer is gone is no news to who has answered it. */
export const isAnswered = ({ itemId, projectId }: { itemId?: unknown; projectId?: unknown }) =>
  answered.has(`offer ${itemId}`) || answered.has(`project ${projectId}`);

/** The home screen looks again in any case: the offer may be gone, or taken by an answer whose receipt got lost. */
const answerOffer = (answer: AppThunk): AppThunk =>
  whileProjectLoads(async (...store) => {
    try {
      await answer(...store);
      deviceEvents.emit('ReloadList');
    } finally {
      deviceEvents.emit('RefreshHomeInfo');
    }
  });

/** Fails with the platform's own words when it refuses. */
export const acceptProjectOffer = (projectOfferId: number): AppThunk =>
  answerOffer(async (dispatch, getState) => {
    const { offeredProjectId } = getState().project;
    const isStillHere = rememberPlace();
    dispatch(hideConfirmAcceptModal());
    const findJob = async () => {
      const { assignment_id } = offeredProjectId ? await fetchProjectIds(offeredProjectId) : {};
      return assignment_id ? {} : undefined;
    };
    const accept = async (): Promise<AcceptAnswer> => {
      const answer: AcceptAnswer = await sendOnce(`acceptance of ${projectOfferId}`, () => acceptOffer(projectOfferId), findJob);
      // Another phone of the cleaner's may have been faster.
      const isRefused = answer.status === false && !(await findJob().catch(logError));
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

/** It comes once in a cleaner's life. */
const showFirstAccepted = ({ customers, channelExternalId }: ProjectAssistant) =>
  navigate({ stack: 'ProjectsStack', screen: 'FirstMarketplaceProjectAcceptedScreen' }, { customers, channelExternalId });

const showProjects = () => navigate({ stack: 'ProjectsStack', screen: 'CalendarScreen' });
