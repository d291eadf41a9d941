import { useEffect, useEffectEvent, useState } from 'react';
import { fetchChecklistItems } from '../actions/openChecklist';
import { useAppDispatch, useAppSelector } from '../reducers/store';
import { logError } from '../utils/logError';

/** The checklist of a job, loaded when its screen opens, and again when the job itself has been opened again. */
export function useChecklist(projectId: number | null, isInStore: boolean) {
  const dispatch = useAppDispatch();
  const checklist = useAppSelector((state) => state.checklist);
  const [hasFailed, setHasFailed] = useState(false);

  const load = async () => {
    if (!projectId) return;
    setHasFailed(false);
    await dispatch(fetchChecklistItems(projectId)).catch((error) => {
      logError(error);
      setHasFailed(true);
    });
  };
  const loadIfInStore = useEffectEvent(() => {
    if (isInStore) load();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: opened, or opened again
  useEffect(() => loadIfInStore(), [isInStore, projectId]);

  return { checklist, reload: load, hasFailed: hasFailed && !checklist.loading && checklist.projectId !== projectId };
}
