import type { ChecklistItemRecord } from '../services/job';

type Task = Pick<ChecklistItemRecord, 'checked' | 'image_required' | 'cleanerImages'>;

/** Whether a required photo or video is still missing. */
export const needsMedia = ({ image_required, cleanerImages }: Omit<Task, 'checked'>) => Boolean(image_required) && !cleanerImages?.length;

/** Whether an item is checked and has the required photo or video. Rows, counts and the completion of the job all use this. */
export const isItemDone = (item: Task) => Number(item.checked) === 1 && !needsMedia(item);

/** Whether a task is still open. Headings never count. */
export const isUncompleted = (item: Task & Pick<ChecklistItemRecord, 'is_subtitle'>) => !item.is_subtitle && !isItemDone(item);
