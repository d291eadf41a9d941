import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '../../../reducers/store';
import type { ChecklistItemRecord, Media } from '../../../services/job';
import { fetchProjectChecklist } from '../../../services/projects';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';

/** The checklist of a colleague's job, with what the cleaner adds to it: the store holds only that of their own. */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever something is added or has arrived, also before the last visit
  useEffect(() => void load(), [uploading]);

  /** What has arrived meanwhile stays as it was until the platform's list brings it. */
  const addedTo = (id: number): Media[] => {
    const before = loaded.uploading?.[id] ?? [];
    return [...before, ...(uploading?.[id] ?? []).filter(({ uri }) => before.every((one) => one.uri !== uri))];
  };
  return loaded.items.map((item) => ({ ...item, cleanerImages: [...(item.cleanerImages ?? []), ...addedTo(item.id)] }));
}
