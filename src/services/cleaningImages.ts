/*
 * Lists, uploads and deletes the photos and videos of one assignment. Reading and deleting are
 * plain `http` requests, while a new file goes through `uploadMediaInBackground`, whose response
 * body `readUploadedMedia` turns into the stored medium. Deleting needs just the media ids, not
 * the assignment.
 */
import type { VideoRecord } from '../utils/media/compressVideo';
import { type ErrorHandling, http, path } from './http';
import type { StoredMedia } from './job';
import { readUploadedMedia, uploadMediaInBackground } from './uploadMedia';

export async function fetchCleaningImages(assignmentId: number, config?: ErrorHandling): Promise<StoredMedia[]> {
  const address = path`/api/3.0/contractors/assignments/${assignmentId}/medias`;
  const { data } = await http.get<StoredMedia[]>(address, { answer: 'list', ...config });
  return data;
}

type NewMediaAnswer = { data?: { items?: StoredMedia[] } };

export async function uploadCleaningMedia(
  assignmentId: number,
  { uri, date }: VideoRecord,
  mimeType: 'image/jpeg' | 'video/mp4',
): Promise<StoredMedia> {
  const { body } = await uploadMediaInBackground({
    endpoint: path`/api/3.0/contractors/assignments/${assignmentId}/media/new`,
    fieldName: 'files[0][uploadedFile]',
    mimeType,
    uri,
    parameters: { 'files[0][date]': date ?? '' },
  });
  // The stored media are under `data.items` here, but under `data.storedMediasUrl` for checklist
  // items, so the two selectors can't be swapped.
  return readUploadedMedia<NewMediaAnswer>(body, ({ data }) => data?.items);
}

export async function deleteCleaningImage(id: number): Promise<void> {
  await http.post('/api/3.0/contractors/assignments/images/delete', { id });
}

export async function deleteCleaningImages(medias: number[]): Promise<void> {
  await http.post('/api/3.0/contractors/assignments/images/bulk-delete', { medias });
}
