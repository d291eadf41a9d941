import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { NavigateToProject } from '../../../../components/ProjectCard';
import { fetchProjectIds } from '../../../../services/projects';
import { isGone } from '../../../../utils/requestError';
import { takeFailureAway } from '../../../../utils/snackbar';
import { useScreenParams } from '../useScreenParams';

type Accepted = { projectId: number | string; assignmentId: number };

/** Returns a function that checks whether the offer of a tapped notification was accepted. Its project then opens, once. */
export function useNotifiedProject(navigateToProjectDetails: NavigateToProject) {
  const { isFromParser, projectIds, changeParams } = useScreenParams();
  const [projectId] = projectIds;
  const [accepted, setAccepted] = useState<Accepted>();

  const openAccepted = useEffectEvent((project: Accepted) => {
    setAccepted(undefined);
    // Another notification may have been tapped in the meantime.
    if (!isFromParser || String(project.projectId) !== String(projectId)) return;
    changeParams({ isFromParser: false });
    navigateToProjectDetails(project.assignmentId, Number(projectId), true);
  });

  // If the cleaner has opened another screen, they may be typing there. Wait until they return.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && accepted) openAccepted(accepted);
  }, [isFocused, accepted]);

  return async () => {
    if (!isFromParser || projectId === undefined) return;
    const ids = await fetchProjectIds(projectId).catch((error) => {
      if (!isGone(error)) throw error;
      // The empty list already explains the error.
      takeFailureAway();
    });
    if (ids?.assignment_id) setAccepted({ projectId, assignmentId: ids.assignment_id });
  };
}
