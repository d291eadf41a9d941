import { useNavigation } from '@react-navigation/native';
import { isChecklistDone } from '../../../actions/checklist';
import { saveAndCheckInventory } from '../../../actions/inventory';
import { useCompleteProject } from '../../../hooks/useCompleteProject';
import { useT } from '../../../hooks/useT';
import { showAlert } from '../../../platform/alert';
import type { ProjectState } from '../../../reducers/project';
import { useAppDispatch } from '../../../reducers/store';
import { confirmCompletion } from '../../../utils/confirmCompletion';
import { hasInventory } from '../../../utils/inventory';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { capitalize } from '../../../utils/wording';

const FAILURE_TIMEOUT = 8000;

/** Returns a function that completes the job, once the required checklist and inventory are done. */
export function useCompletion(project: ProjectState, reload: () => void, openChecklistDialog: () => void) {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const completeProject = useCompleteProject(FAILURE_TIMEOUT);
  const { projectId, checklistId, propertyAlias } = project;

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
    const hasDoneChecklist = await dispatch(isChecklistDone(project));
    if (checklistId && project.completedChecklistRequired && !hasDoneChecklist) return openChecklistDialog();
    const needsInventory = projectId && project.completedInventoryRequired && hasInventory(project);
    const hasDoneInventory = !needsInventory || (await dispatch(saveAndCheckInventory(projectId)).catch(logError));
    // `undefined`: the entered quantities couldn't be saved, and a message has said so. The cleaner may also have left by now.
    if (!navigation.isFocused() || hasDoneInventory === undefined) return;
    if (!hasDoneInventory) return askForInventory();
    if (project.chargeType === 'HOURLY') return navigate('MarkAsCompletedScreen');
    if (!(await confirmCompletion(t))) return;
    const isCompleted = await completeProject(project, hasDoneChecklist);
    // On another screen, another job may be open. Reloading this one would drop that job's inventory if it's still loading.
    if (!isCompleted && navigation.isFocused()) reload();
  };
}
