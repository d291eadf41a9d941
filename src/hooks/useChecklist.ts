import { useEffect, useEffectEvent, useState } from 'react';
import { fetchChecklistItems } from '../actions/openChecklist';
import { useAppDispatch, useAppSelector } from '../reducers/store';
import { logError } from '../utils/logError';

/** Loads the checklist of a job when its screen opens, and again when the job is back in the store after another one. */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: the dependencies trigger the effect when the job is opened, or opened again
  useEffect(() => loadIfInStore(), [isInStore, projectId]);

  return { checklist, reload: load, hasFailed: hasFailed && !checklist.loading && checklist.projectId !== projectId };
}
