import { useState } from 'react';
import { useMountEffect } from '../../../hooks/useMountEffect';
import type { ChecklistItemRecord, InventoryItem } from '../../../services/job';
import { fetchProblems } from '../../../services/problems';
import {
  type CalendarEvent,
  fetchProjectChecklist,
  fetchProjectData,
  fetchProjectInventory,
  type ProjectAnswer,
} from '../../../services/projects';
import { logError } from '../../../utils/logError';

/** The parts that have loaded so far. After a failure, the others stay undefined. */
export type AssociatedCleaning = {
  project?: ProjectAnswer;
  checklist?: { title: string; items: ChecklistItemRecord[] };
  inventory?: InventoryItem[];
  problemCount?: number;
};

export function useAssociatedCleaning({ assignmentId, offerId }: Pick<CalendarEvent, 'assignmentId' | 'offerId'>) {
  const [isLoading, setIsLoading] = useState(true);
  const [cleaning, setCleaning] = useState<AssociatedCleaning>({});
  const add = (part: AssociatedCleaning) => setCleaning((known) => ({ ...known, ...part }));

  const getProjectData = async () => {
    const project = await fetchProjectData(assignmentId || offerId || '', Boolean(assignmentId), false);
    add({ project });
    const { checklistItems = [], ...checklist } = await fetchProjectChecklist(project.projectId);
    add({ checklist: { ...checklist, items: checklistItems } });
    add({ inventory: await fetchProjectInventory(project.projectId) });
    add({ problemCount: (await fetchProblems(project.propertyId, 'unresolved', 1)).total });
  };
  const load = async () => {
    setIsLoading(true);
    await getProjectData().catch(logError);
    setIsLoading(false);
  };
  useMountEffect(() => {
    load();
  });

  return { ...cleaning, isLoading, load };
}
