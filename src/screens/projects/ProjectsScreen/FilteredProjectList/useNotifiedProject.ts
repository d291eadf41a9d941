import { fetchProjectOffer } from '../../../../actions/projects';
import type { NavigateToProject } from '../../../../components/ProjectCard';
import { useAppDispatch } from '../../../../reducers/store';
import { logError } from '../../../../utils/logError';
import { useScreenParams } from '../useScreenParams';

/** The offer of a tapped notification may have been accepted since: its project then opens, once. */
export function useNotifiedProject(navigateToProjectDetails: NavigateToProject) {
  const dispatch = useAppDispatch();
  const { isFromParser, projectIds, changeParams } = useScreenParams();

  return async () => {
    const [projectId] = projectIds;
    if (!isFromParser || projectId === undefined) return;
    changeParams({ isFromParser: false });
    const project = await dispatch(fetchProjectOffer(projectId)).catch(logError);
    if (project?.isAssignment) navigateToProjectDetails(project.id, project.projectId, true);
  };
}
