/*
 * Changes a project's checklist on the server: the status, comment and media of its items, and new
 * items. Plain changes go through `http` and resolve without a value, whereas an added item comes
 * back as the server's record. Uploads take another path: `uploadMediaInBackground` sends the
 * file, then `readUploadedMedia` gets the response body and a function that finds the stored media
 * in it.
 */
import type { VideoRecord } from '../utils/media/compressVideo';
import { http, path } from './http';
import type { ChecklistItemRecord, StoredMedia } from './job';
import { readUploadedMedia, uploadMediaInBackground } from './uploadMedia';

export async function updateItemStatus(projectId: number, itemId: number, check: boolean): Promise<void> {
  await http.post(path`/api/3.0/contractors/assignments/project/${projectId}/checklistItem/${itemId}/update-status`, { check });
}

export async function saveItemComment(projectId: number, itemId: number, comment: string): Promise<void> {
  await http.post(path`/api/3.0/contractors/assignments/${projectId}/${itemId}/comment/save?new=true`, { comment });
}

export async function addItem(projectId: number, description: string): Promise<ChecklistItemRecord> {
  const url = path`/api/3.0/contractors/project/${projectId}/checklist/addItem?new=true`;
  const { data } = await http.post<ChecklistItemRecord>(url, { description }, { answer: 'record' });
  return data;
}

type ItemMediaAnswer = { data?: { storedMediasUrl?: StoredMedia[] } };

export async function uploadItemMedia(
  projectId: number,
  itemId: number,
  { uri, date }: VideoRecord,
  mimeType: 'image/jpg' | 'video/mp4',
): Promise<StoredMedia> {
  // The date is a parameter beside the file, under the same `files[0]` index. A missing date is
  // sent as an empty string.
  const { body } = await uploadMediaInBackground({
    endpoint: path`/api/3.0/contractors/assignments/project/${projectId}/checklistItem/${itemId}/add-media`,
    fieldName: 'files[0][uploadedFile]',
    mimeType,
    uri,
    parameters: { 'files[0][date]': date ?? '' },
  });
  return readUploadedMedia<ItemMediaAnswer>(body, ({ data }) => data?.storedMediasUrl);
}

export async function deleteItemMedium(mediaId: number): Promise<void> {
  await http.post(path`/api/3.0/contractors/assignments/project/delete-image/${mediaId}`);
}

/**
 * The ids travel in the URL's query, since axios takes `params` there and this request has no
 * body.
 */
export async function deleteItemMedia(images: number[]): Promise<void> {
  await http.delete('/api/3.0/contractors/checklist-item-images/bulk-delete', { params: { images } });
}
