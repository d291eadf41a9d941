import { useState } from 'react';
import { useChecklist } from '../../../hooks/useChecklist';
import { useCompleteProject } from '../../../hooks/useCompleteProject';
import { useT } from '../../../hooks/useT';
import { checklistProgress } from '../../../reducers/checklist';
import type { ProjectState } from '../../../reducers/project';
import { useAppSelector } from '../../../reducers/store';
import { confirmCompletion } from '../../../utils/confirmCompletion';
import { isReported } from '../../../utils/inventory';
import { navigate } from '../../../utils/navigation';

/** `missing` shows what prevents the job from being completed. It is set after the first attempt. */
export function useEditProjectInfo(project: ProjectState, isInStore: boolean) {
  const t = useT();
  const completeProject = useCompleteProject();
  const { checklistId, completedChecklistRequired, projectId, chargeType } = project;
  const { checklist } = useChecklist(checklistId ? projectId : null, isInStore);
  const items = useAppSelector((state) => state.inventory.items);
  const [isValidated, setIsValidated] = useState(false);

  const { checked, total } = checklistProgress(checklist, project);
  const isInventoryMissing = !items.every(isReported);
  const isChecklistMissing = completedChecklistRequired && checked < total;

  return {
    isLoading: checklist.loading,
    hasInventory: items.length > 0,
    missing: { inventory: isValidated && isInventoryMissing, checklist: isValidated && isChecklistMissing },
    completeProject: async () => {
      setIsValidated(true);
      if (isInventoryMissing || isChecklistMissing) return;
      if (chargeType === 'HOURLY') return navigate('MarkAsCompletedScreen');
      if (await confirmCompletion(t)) await completeProject(project, checked === total);
    },
  };
}
