import type { WorkPhoto } from './contractor';
import { http, path } from './http';

type Picture = { id: number; full_image_url: string; small_image_url: string; status_id: number };
type Item = { single: Picture } | { before: Picture; after: Picture };

/** The items come as a list, or as a record by their positions. */
export async function fetchWorkPhotos(contractorId: number): Promise<WorkPhoto[]> {
  const { data } = await http.get<{ data?: { items?: Item[] | Record<string, Item> } }>(
    path`/api/3.0/cleaner/settings/${contractorId}/work-photos`,
    { answer: 'record' },
  );
  return Object.values(data.data?.items ?? {}).map(readItem);
}

function readItem(item: Item): WorkPhoto {
  if ('single' in item) return readPicture(item.single);
  const { id, full_image_url, small_image_url } = item.before;
  return { ...readPicture(item.after), beforeId: id, beforeUrl: full_image_url, beforeSmallUrl: small_image_url };
}

const readPicture = ({ id, full_image_url, small_image_url, status_id }: Picture): WorkPhoto => ({
  id,
  photoUrl: full_image_url,
  photoSmallUrl: small_image_url,
  statusId: status_id,
});

/** Deletes a photo, or with its after photo a whole pair. */
export async function deleteWorkPhoto(id: number): Promise<void> {
  await http.post('/api/3.0/cleaner/settings/remove/work-photos', { contractor_work_image_id: id });
}
