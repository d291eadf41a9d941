import { markAssignmentAsCompleted } from '../actions/job';
import type { ProjectState } from '../reducers/project';
import { useAppDispatch } from '../reducers/store';
import { now } from '../utils/date';
import { logError } from '../utils/logError';
import { navigate } from '../utils/navigation';
import { isPage, readRequestError } from '../utils/requestError';
import { showSnackbar } from '../utils/snackbar';
import { useCloseScreen } from './useCloseScreen';
import { useT } from './useT';

/** How long the cleaner can read why the platform has refused. */
export const REFUSAL_TIMEOUT = 8000;

/** The platform's own words, where it has sent any: a text, or a record with one. */
export function refusalOf(error: unknown): string | undefined {
  const { body, message } = readRequestError(error) ?? {};
  return typeof body === 'string' && body !== '' && !isPage(body) ? body : message;
}

/**
 * Completes a job as of now, which closes its screen; gives whether that worked.
 * A failure without the platform's own words shows for `generalTimeout`.
 */
export function useCompleteProject(generalTimeout?: number) {
  const t = useT();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();

  return async (project: ProjectState, checklistCompletedOnApp: boolean) => {
    try {
      await dispatch(markAssignmentAsCompleted({ project, capturedFinishedAt: now(), checklistCompletedOnApp }));
      showSnackbar({ type: 'success', message: t('markAsCompletedScreen.markedAsCompleted') });
      close(() => navigate({ stack: 'ProjectsStack', screen: 'CalendarScreen' }));
      return true;
    } catch (error) {
      logError(error);
      const refusal = refusalOf(error);
      showSnackbar({ type: 'error', message: refusal ?? t('generalError'), timeout: refusal ? REFUSAL_TIMEOUT : generalTimeout });
      return false;
    }
  };
}
