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

/** In milliseconds. Long enough to read the server's reason for a refusal. */
export const REFUSAL_TIMEOUT = 8000;

/** The server's texts may have these tags. Any other tag means that a firewall has answered with a page. */
const textTags = /<\/?(a\b[^>]*|b|br|strong)>/gi;

/** Returns the server's reason, if it sent one: as text or in the `message` field. */
export function refusalOf(error: unknown): string | undefined {
  const { body, message } = readRequestError(error) ?? {};
  return typeof body === 'string' && body !== '' && !isPage(body.replace(textTags, '')) ? body : message;
}

/**
 * Returns a function that marks a job as completed now, closes its screen and returns whether that worked. `generalTimeout` is how long an
 * error without the server's reason is shown, in milliseconds.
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
