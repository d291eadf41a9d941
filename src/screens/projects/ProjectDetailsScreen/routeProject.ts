import { fetchRotamintAssignees } from '../../../actions/crew';
import { fetchProjectData, fetchProjectOffer } from '../../../actions/projects';
import type { ProjectState } from '../../../reducers/project';
import type { AppThunk } from '../../../reducers/store';
import { fetchProjectIds } from '../../../services/projects';
import { appEnv } from '../../../utils/config';
import { logError } from '../../../utils/logError';
import { showSnackbar, takeFailureAway } from '../../../utils/snackbar';
import { t } from '../../../utils/translation';

/** The project to show. A link passes all values as strings. */
export type ProjectDetailsParams = {
  /** Id of the assignment or offer. */
  itemId?: number | string | null;
  projectId?: number | string | null;
  isAssignment?: boolean | string;
  fromDeepLink?: boolean;
  /** Whether the offer has been deleted. The screen then closes once it has loaded. */
  isGhostProject?: boolean | string;
  shouldOpenKeyNestScreen?: boolean | string;
  loading?: boolean;
};

export const isSet = (flag?: boolean | string) => Boolean(flag) && flag !== 'false';

const isIdentifiedByProjectId = ({ projectId, fromDeepLink }: ProjectDetailsParams) => Boolean(projectId && fromDeepLink);

/** Whether the open project is the one in the route's parameters. */
export const isRouteProject = (params: ProjectDetailsParams, { id, projectId, isAssignment }: ProjectState) =>
  isIdentifiedByProjectId(params)
    ? String(projectId) === String(params.projectId)
    : String(id) === String(params.itemId) && Boolean(isAssignment) === isSet(params.isAssignment);

/** Opens the project in the route's parameters. Returns whether it is open, without waiting for its assignees. */
export const loadRouteProject =
  (params: ProjectDetailsParams): AppThunk<boolean> =>
  async (dispatch, getState) => {
    const { itemId, projectId, isAssignment, isGhostProject } = params;
    if (!hasCrewApp) showSnackbar({ type: 'warning', message: t('errorMessage.notWorkingOnCustomServers') });
    if (!itemId && !isIdentifiedByProjectId(params)) return false;

    await dispatch(
      isIdentifiedByProjectId(params)
        ? fetchProjectOffer(projectId ?? '')
        : fetchProjectData(itemId ?? '', isSet(isAssignment), isSet(isGhostProject)),
    );
    const { project } = getState();
    if (!isRouteProject(params, project)) return false;

    const { assignmentId, isRotamintIntegratedContractor, rotamintIntegration } = project;
    if (hasCrewApp && assignmentId && isRotamintIntegratedContractor && rotamintIntegration) {
      const { user_id, access_token } = rotamintIntegration;
      dispatch(fetchRotamintAssignees(assignmentId, user_id, access_token)).catch(logError);
    }
    return true;
  };

/** Returns the id of the assignment that an offer has become, if the cleaner has accepted it, e.g. on another phone. */
export async function findAcceptedJob(params: ProjectDetailsParams) {
  const { projectId, isAssignment } = params;
  if (!projectId || isSet(isAssignment) || isIdentifiedByProjectId(params)) return undefined;
  return fetchProjectIds(projectId).then(
    ({ assignment_id }) => assignment_id,
    () => takeFailureAway(),
  );
}

/** Only the company's own servers are connected to Rotamint, the sibling scheduling app. */
const hasCrewApp = appEnv === 'quality' || appEnv === 'production';
