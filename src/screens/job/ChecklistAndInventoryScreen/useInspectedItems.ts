import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '../../../reducers/store';
import type { ChecklistItemRecord, Media } from '../../../services/job';
import { fetchProjectChecklist } from '../../../services/projects';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';

/** Returns the checklist of an inspected job, with the photos that the cleaner adds. The store only has the checklist of their own job. */
export function useInspectedItems(projectId: number, known: readonly ChecklistItemRecord[]) {
  const uploading = useAppSelector(({ checklist }) => checklist.imagesStillUploading[projectId]);
  const [loaded, setLoaded] = useState({ items: known, uploading });
  const [startLoad] = useState(newestWins);

  const load = useEffectEvent(async () => {
    if (!uploading) return;
    const isNewest = startLoad();
    const answer = await fetchProjectChecklist(projectId).catch(logError);
    if (isNewest()) setLoaded({ items: answer?.checklistItems ?? loaded.items, uploading });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: must run on mount and whenever an upload starts or ends
  useEffect(() => void load(), [uploading]);

  /** Keeps showing the local copy of an uploaded photo until the reloaded checklist contains it. */
  const addedTo = (id: number): Media[] => {
    const before = loaded.uploading?.[id] ?? [];
    return [...before, ...(uploading?.[id] ?? []).filter(({ uri }) => before.every((one) => one.uri !== uri))];
  };
  return loaded.items.map((item) => ({ ...item, cleanerImages: [...(item.cleanerImages ?? []), ...addedTo(item.id)] }));
}
