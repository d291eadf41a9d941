import { useCompleteProject } from '../../../hooks/useCompleteProject';
import { useT } from '../../../hooks/useT';
import { showAlert } from '../../../platform/alert';
import type { ProjectState } from '../../../reducers/project';
import { useAppSelector } from '../../../reducers/store';
import { confirmCompletion } from '../../../utils/confirmCompletion';
import { navigate } from '../../../utils/navigation';
import { PROJECT_TYPES } from '../../../utils/projectTypes';
import { capitalize } from '../../../utils/wording';

const FAILURE_TIMEOUT = 8000;

/** The way to the job's end, past all that the customer requires before. */
export function useCompletion(project: ProjectState, reload: () => void, openChecklistDialog: () => void) {
  const t = useT();
  const items = useAppSelector((state) => state.inventory.items);
  const completeProject = useCompleteProject(FAILURE_TIMEOUT);
  const { checklistId, checklistItemsChecked, checklistItemsTotal, projectType, propertyAlias } = project;
  const isChecklistDone = checklistItemsChecked === checklistItemsTotal;

  const askForInventory = async () => {
    const answer = await showAlert({
      title: t('inventory.inventoryIsRequired'),
      message: t('inventory.youMustAddAllItems'),
      dismissable: false,
      buttons: [
        { id: 'cancel', label: capitalize(t('cancel')), style: 'cancel' },
        { id: 'go', label: capitalize(t('inventory.goToInventory')) },
      ],
    });
    if (answer === 'go')
      navigate('ChecklistAndInventoryScreen', { isInventoryTab: true, isStatic: false, propertyAlias, isCompletingProject: true });
  };

  return async () => {
    if (checklistId && project.completedChecklistRequired && !isChecklistDone) return openChecklistDialog();
    const needsInventory = projectType?.key === PROJECT_TYPES.cleaning && project.completedInventoryRequired;
    if (needsInventory && items.some(({ quantity }) => quantity === null)) return askForInventory();
    if (project.chargeType === 'HOURLY') return navigate('MarkAsCompletedScreen');
    if ((await confirmCompletion(t)) && !(await completeProject(project, isChecklistDone))) reload();
  };
}
