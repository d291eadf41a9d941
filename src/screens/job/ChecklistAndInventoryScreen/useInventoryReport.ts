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

/** The job's inventory with what the cleaner has entered, which outlives the screen until it is saved. */
export function useInventoryReport(project: ProjectState, isInStore: boolean) {
  const { projectId } = project;
  const t = useT();
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => state.inventory.items);
  const unsaved = useAppSelector((state) => state.inventory.unsaved);
  const items = project.completed ? stored : withEntered({ items: stored, unsaved }, projectId);
  const [hasUnsavedWork, setHasUnsavedWork] = useState(false);
  const [isSaving, whileSaving] = useSending();

  // Another job that was opened meanwhile has taken the list away.
  const wasAway = useRef(false);
  const loadAgain = useEffectEvent(() => {
    if (isInStore && wasAway.current && projectId && hasInventory(project)) dispatch(getProjectInventoryReport(projectId)).catch(logError);
    wasAway.current = !isInStore;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: left, or opened again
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
    // Put back to what the platform has, it is nothing to save, unless another one is on its way there.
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
