import type { ChecklistItemRecord } from '../services/job';

type Task = Pick<ChecklistItemRecord, 'checked' | 'image_required' | 'cleanerImages'>;

/** Whether a photo or video must show that an item is done, and there is none yet. */
export const needsMedia = ({ image_required, cleanerImages }: Omit<Task, 'checked'>) => Boolean(image_required) && !cleanerImages?.length;

/** The one answer for rows, counts and the completion: ticked, and shown where that is asked for. */
export const isItemDone = (item: Task) => Number(item.checked) === 1 && !needsMedia(item);

/** Headings are never done, and never missing. */
export const isUncompleted = (item: Task & Pick<ChecklistItemRecord, 'is_subtitle'>) => !item.is_subtitle && !isItemDone(item);
