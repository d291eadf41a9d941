import type { WorkPhoto } from './contractor';
import { http, path } from './http';

type Picture = { id: number; full_image_url: string; small_image_url: string; status_id: number };
/** A single photo, or a before-and-after pair. */
type Item = { [part in 'single' | 'before' | 'after']?: Picture | null };

/** The server sends the items as a list, or as an object with their positions as keys. */
export async function fetchWorkPhotos(contractorId: number): Promise<WorkPhoto[]> {
  const { data } = await http.get<{ data?: { items?: (Item | null)[] | Record<string, Item | null> } }>(
    path`/api/3.0/cleaner/settings/${contractorId}/work-photos`,
    { answer: 'record' },
  );
  return Object.values(data.data?.items ?? {}).flatMap(readItem);
}

/** If half of a pair was deleted, returns the other half as a single photo. */
function readItem(item: Item | null): WorkPhoto[] {
  const { single, before, after } = item ?? {};
  const shown = single ?? after ?? before;
  if (!shown) return [];
  if (!before || shown === before) return [readPicture(shown)];
  return [{ ...readPicture(shown), beforeId: before.id, beforeUrl: before.full_image_url, beforeSmallUrl: before.small_image_url }];
}

const readPicture = ({ id, full_image_url, small_image_url, status_id }: Picture): WorkPhoto => ({
  id,
  photoUrl: full_image_url,
  photoSmallUrl: small_image_url,
  statusId: status_id,
});

/** Deletes a photo. The id of an "after" photo deletes the whole pair. */
export async function deleteWorkPhoto(id: number): Promise<void> {
  await http.post('/api/3.0/cleaner/settings/remove/work-photos', { contractor_work_image_id: id });
}
