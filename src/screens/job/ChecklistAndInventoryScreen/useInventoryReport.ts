import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getProjectInventoryReport, sendPropertyInventoryItemReport } from '../../../actions/inventory';
import { useDebounce } from '../../../hooks/useDebounce';
import { useSnackbarContext } from '../../../hooks/useSnackbarContext';
import { useT } from '../../../hooks/useT';
import { type Entered, keepEntered, setProjectInventoryItems } from '../../../reducers/inventory';
import type { ProjectState } from '../../../reducers/project';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import type { InventoryItem } from '../../../services/job';
import { hasInventory } from '../../../utils/inventory';
import { logError } from '../../../utils/logError';

type Quantity = InventoryItem['quantity'];

export type InventoryWork = ReturnType<typeof useInventoryReport>;

const nothing: Entered = {};

/** The job's inventory with what the cleaner has entered, which outlives the screen until it is saved. */
export function useInventoryReport(project: ProjectState, isOwn: boolean) {
  const { projectId } = project;
  const t = useT();
  const dispatch = useAppDispatch();
  const { openSnackbar } = useSnackbarContext();
  const stored = useAppSelector((state) => state.inventory.items);
  const unsaved = useAppSelector((state) => state.inventory.unsaved[projectId ?? 0]);
  const [entered, setEntered] = useState((!project.completed && unsaved) || nothing);
  const [saved, setSaved] = useState(nothing);
  const [hasUnsavedWork, setHasUnsavedWork] = useState(false);
  const [isSaving, setIsSaving] = useState(false);

  const items = stored.map((item) => (item.id in entered ? { ...item, quantity: entered[item.id] ?? null } : item));

  // Other screens follow once the typing pauses, or when this one is left.
  const tellOthers = useEffectEvent(() => {
    if (isOwn && Object.keys(entered).length > 0) dispatch(setProjectInventoryItems(items));
  });
  const settled = useDebounce(entered, 800);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each pause in the typing
  useEffect(() => tellOthers(), [settled]);
  const leave = useEffectEvent(() => {
    tellOthers();
    if (projectId) dispatch(keepEntered(projectId, entered === saved ? nothing : entered));
  });
  // A phone shows the screen for a moment while it goes. It may already be opened again by then.
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: left, or gone
  useEffect(() => () => leave(), [isFocused]);

  // Another job that was opened meanwhile has taken the list away.
  const wasAway = useRef(false);
  const loadAgain = useEffectEvent(() => {
    if (isOwn && wasAway.current && projectId && hasInventory(project)) dispatch(getProjectInventoryReport(projectId)).catch(logError);
    wasAway.current = !isOwn;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: left, or opened again
  useEffect(() => loadAgain(), [isOwn]);

  const save = async () => {
    if (!projectId || !isOwn) return false;
    setIsSaving(true);
    const reported = items.filter(({ quantity }) => quantity !== null);
    const isSaved = await dispatch(sendPropertyInventoryItemReport(projectId, reported)).then(() => true, logError);
    setIsSaving(false);
    if (!isSaved) return false;
    openSnackbar({ type: 'success', message: t('inventory.updatesSuccessfullySaved') });
    // What was entered meanwhile isn't among it.
    setSaved(entered);
    setHasUnsavedWork(false);
    return true;
  };

  return {
    items,
    setQuantity: (id: number, quantity: Quantity) => setEntered((current) => ({ ...current, [id]: quantity })),
    hasUnsavedWork: hasUnsavedWork || entered !== saved,
    setHasUnsavedWork,
    isSaving,
    save,
  };
}
