import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { NavigateToProject } from '../../../../components/ProjectCard';
import { fetchProjectIds } from '../../../../services/projects';
import { isGone } from '../../../../utils/requestError';
import { takeFailureAway } from '../../../../utils/snackbar';
import { useScreenParams } from '../useScreenParams';

type Accepted = { projectId: number | string; assignmentId: number };

/** The offer of a tapped notification may have been accepted since: its project then opens, once. */
export function useNotifiedProject(navigateToProjectDetails: NavigateToProject) {
  const { isFromParser, projectIds, changeParams } = useScreenParams();
  const [projectId] = projectIds;
  const [accepted, setAccepted] = useState<Accepted>();

  const openAccepted = useEffectEvent((project: Accepted) => {
    setAccepted(undefined);
    // Another notification may have been tapped since.
    if (!isFromParser || String(project.projectId) !== String(projectId)) return;
    changeParams({ isFromParser: false });
    navigateToProjectDetails(project.assignmentId, Number(projectId), true);
  });

  // A cleaner who has gone on meanwhile may be typing: the project waits until they are back.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && accepted) openAccepted(accepted);
  }, [isFocused, accepted]);

  return async () => {
    if (!isFromParser || projectId === undefined) return;
    const ids = await fetchProjectIds(projectId).catch((error) => {
      if (!isGone(error)) throw error;
      // The empty list explains it.
      takeFailureAway();
    });
    if (ids?.assignment_id) setAccepted({ projectId, assignmentId: ids.assignment_id });
  };
}
