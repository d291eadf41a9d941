import { useState } from 'react';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import type { ChecklistItemRecord, Media, StoredMedia } from '../../../services/job';

const keyOf = ({ id, uri }: Media) => id ?? uri;

export type ItemPhotos = ReturnType<typeof useItemPhotos>;

export function useItemPhotos({ checklistItem, projectId }: { checklistItem: ChecklistItemRecord; projectId: number }) {
  const t = useT();
  // The store only has the cleaner's own job, and an inspected job may have items with the same ids.
  const own = useAppSelector(
    ({ checklist }) => checklist.projectId === projectId && checklist.items.find(({ id }) => id === checklistItem.id),
  );
  const images = (own || checklistItem).cleanerImages ?? [];
  const [marks, setMarks] = useState<readonly (number | string | undefined)[]>([]);
  const isMarked = (media: Media) => marks.includes(keyOf(media));
  const marked = images.filter(isMarked);

  return {
    isInStore: Boolean(own),
    images,
    marked,
    /** The marked photos and videos that are uploaded. Only these can be shared or deleted. */
    markedAndStored: marked.filter((media): media is StoredMedia => Boolean(media.url)),
    isMarked,
    toggle: (media: Media) => setMarks(isMarked(media) ? marks.filter((key) => key !== keyOf(media)) : [...marks, keyOf(media)]),
    selectAll: () => setMarks(images.map(keyOf)),
    /** Returns the singular or plural form of a text. */
    counted: (key: string, count: number) => t(key, { count, total: images.length }),
  };
}
