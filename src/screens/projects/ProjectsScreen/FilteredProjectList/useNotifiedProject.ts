import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { fetchProjectOffer } from '../../../../actions/projects';
import type { NavigateToProject } from '../../../../components/ProjectCard';
import { useAppDispatch } from '../../../../reducers/store';
import type { ProjectAnswer } from '../../../../services/projects';
import { logError } from '../../../../utils/logError';
import { useScreenParams } from '../useScreenParams';

/** The offer of a tapped notification may have been accepted since: its project then opens, once. */
export function useNotifiedProject(navigateToProjectDetails: NavigateToProject) {
  const dispatch = useAppDispatch();
  const { isFromParser, projectIds, changeParams } = useScreenParams();
  const [projectId] = projectIds;
  const [accepted, setAccepted] = useState<ProjectAnswer>();

  const openAccepted = useEffectEvent((project: ProjectAnswer) => {
    setAccepted(undefined);
    // Another notification may have been tapped since.
    if (!isFromParser || String(project.projectId) !== String(projectId)) return;
    changeParams({ isFromParser: false });
    navigateToProjectDetails(project.id, project.projectId, true);
  });

  // A cleaner who has gone on meanwhile may be typing: the project waits until they are back.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && accepted) openAccepted(accepted);
  }, [isFocused, accepted]);

  return async () => {
    if (!isFromParser || projectId === undefined) return;
    const project = await dispatch(fetchProjectOffer(projectId)).catch(logError);
    if (project?.isAssignment) setAccepted(project);
  };
}
