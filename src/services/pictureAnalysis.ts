import { appendFile } from '../platform/formFile';
import { http } from './http';

/** Findings about a picture, e.g. `has_faces`. */
export type PictureAnalysis = Readonly<Record<string, boolean | number | null>>;

const PICTURE_TIMEOUT = 2 * 60 * 1000;

/** Checks a picture before it becomes the cleaner's profile picture. */
export async function analyzePicture(uri: string): Promise<PictureAnalysis> {
  const form = new FormData();
  await appendFile(form, 'profile_picture', { uri, name: 'profilePicturePhoto.jpg', type: 'image/jpg' });
  const { data } = await http.postForm<{ data: PictureAnalysis }>('/api/3.0/profile/picture/validate', form, {
    answer: 'record',
    timeout: PICTURE_TIMEOUT,
  });
  return data.data;
}
