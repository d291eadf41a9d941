import { loadedImages } from '../../../reducers/cleaningImages';
import type { ProjectState } from '../../../reducers/project';
import { useAppSelector } from '../../../reducers/store';
import type { Media } from '../../../services/job';

const PREVIEWED = 3;

/** Returns the number of photos and videos, and the first ones as a preview. Uploads in flight come last and aren't counted. */
export function useJobMedia({ assignmentId, previewImages, imageCounter }: ProjectState): { count: number; medias: Media[] } {
  const images = useAppSelector((state) => loadedImages(state.cleaningImages, assignmentId));
  const uploading = useAppSelector((state) => state.cleaningImages.imagesStillUploading[assignmentId ?? 0]) ?? [];
  const stored = images ?? (previewImages ?? []).map(({ id, small, full }) => ({ id, thumbnail: small, url: full }));
  return { count: images?.length ?? imageCounter, medias: [...stored, ...uploading].slice(0, PREVIEWED) };
}
