import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getProjectInventoryReport, sendPropertyInventoryItemReport } from '../../../actions/inventory';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { enterQuantity, forgetEntered, withEntered } from '../../../reducers/inventory';
import type { ProjectState } from '../../../reducers/project';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import type { InventoryItem } from '../../../services/job';
import { hasInventory } from '../../../utils/inventory';
import { logError } from '../../../utils/logError';
import { showSnackbar } from '../../../utils/snackbar';

export type InventoryWork = ReturnType<typeof useInventoryReport>;

/** Returns the job's inventory with the entered quantities. Unsaved ones stay in the store when the screen closes. */
export function useInventoryReport(project: ProjectState, isInStore: boolean) {
  const { projectId } = project;
  const t = useT();
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => state.inventory.items);
  const unsaved = useAppSelector((state) => state.inventory.unsaved);
  const items = project.completed ? stored : withEntered({ items: stored, unsaved }, projectId);
  const [hasUnsavedWork, setHasUnsavedWork] = useState(false);
  const [isSaving, whileSaving] = useSending();

  // Another job may have replaced the inventory in the store.
  const wasAway = useRef(false);
  const loadAgain = useEffectEvent(() => {
    if (isInStore && wasAway.current && projectId && hasInventory(project)) dispatch(getProjectInventoryReport(projectId)).catch(logError);
    wasAway.current = !isInStore;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: must run when the job leaves the store or returns to it
  useEffect(() => loadAgain(), [isInStore]);

  const save = async () => {
    if (!projectId || !isInStore) return false;
    const reported = items.filter(({ quantity }) => quantity !== null);
    const send = () => dispatch(sendPropertyInventoryItemReport(projectId, reported)).then(() => true, logError);
    const isSaved = await whileSaving(send);
    if (!isSaved) return false;
    showSnackbar({ type: 'success', message: t('inventory.updatesSuccessfullySaved') });
    setHasUnsavedWork(false);
    return true;
  };

  const setQuantity = (id: number, quantity: InventoryItem['quantity']) => {
    if (!projectId) return;
    dispatch(enterQuantity(projectId, id, quantity));
    // A quantity equal to the server's needs no saving, unless a different one is being sent.
    if (!isSaving) dispatch(forgetEntered(projectId, stored));
  };

  return {
    items,
    setQuantity,
    hasUnsavedWork: hasUnsavedWork || items.some((item, i) => item !== stored[i]),
    setHasUnsavedWork,
    isSaving,
    save,
  };
}
