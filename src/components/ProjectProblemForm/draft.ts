import { Platform } from 'react-native';
import { z } from 'zod';
import type { SelectedProblemState } from '../../reducers/selectedProblem';
import type { ProblemDraft } from '../../services/problems';
import type { PreparedImage } from '../../utils/media/processImage';
import type { StripPhoto } from '../PhotoStrip';

export const newDraft = (projectId: number): ProblemDraft => ({
  title: '',
  description: '',
  project: { id: projectId },
  images: [],
  tags: [],
});

const texts = z.object({ title: z.string(), description: z.string() }).partial();
const photos = z.array(z.object({ key: z.string(), value: z.string(), date: z.string().nullable() }));

/** Part of the draft that is stored on the device. A browser can't keep the photos, because their files end with the page. */
export const keptDraft: z.ZodType<Partial<ProblemDraft>> = Platform.OS === 'web' ? texts : texts.extend({ images: photos.optional() });

/** Returns the cleaner's changes: the texts, any new photos, and the stored photos if some were deleted. */
export const typedIn = ({ title, description, images, tags }: ProblemDraft) => ({
  title,
  description,
  ...(images.length > 0 && { images }),
  ...(tags.some((photo) => photo.deleted) && { tags }),
});

export const draftOf = ({ title, description, project, tags }: SelectedProblemState): ProblemDraft => ({
  title: title ?? '',
  description: description ?? '',
  project,
  images: [],
  tags: tags ?? [],
});

/** `place` is the index among all photos: first `tags`, the stored ones with those marked as deleted, then `images`, the new ones. */
export type DraftPhoto = StripPhoto & { place: number };

export const photosOf = (tags: ProblemDraft['tags'], images: ProblemDraft['images']): DraftPhoto[] =>
  [...tags.map((photo, i) => ({ ...photo, key: `stored ${i}` })), ...images].flatMap(({ key, value, ...photo }, place) =>
    'deleted' in photo && photo.deleted ? [] : [{ key, uri: value, place }],
  );

export const withPhotos = (draft: ProblemDraft, photos: readonly PreparedImage[]): ProblemDraft => {
  const now = Date.now();
  const added = photos.map(({ uri, date }, i) => ({ key: `${uri}${now + i}`, value: uri, date }));
  return { ...draft, images: [...draft.images, ...added] };
};

/** Removes a new photo, or marks a stored one as deleted so that the server deletes it. */
export function withoutPhoto({ tags, images, ...draft }: ProblemDraft, place: number): ProblemDraft {
  return {
    ...draft,
    tags: tags.map((photo, i) => (i === place ? { ...photo, deleted: true } : photo)),
    images: images.filter((_, i) => i + tags.length !== place),
  };
}
