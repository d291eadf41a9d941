import type { WorkPhoto } from '../services/contractor';
import { logError } from './logError';
import { checkImageDimensionsArePermitted, checkImageSizeIsPermitted } from './media/imageLimits';

/** What the reviewers say of a photo of the cleaner's work. */
export const WORK_PHOTOS_STATUSES = { PENDING: 1, APPROVED: 2, REJECTED: 3 };

/** As many may be on a profile, those that wait for their review included. */
export const MAX_WORK_PHOTOS = 6;

export const countWorkPhotos = (photos: readonly WorkPhoto[]) =>
  photos.filter(({ statusId }) => statusId !== WORK_PHOTOS_STATUSES.REJECTED).length;

const MAX_MEBIBYTES = 20;
const MIN_PIXELS = 500;

const pass = (error: unknown) => {
  logError(error);
  return true;
};

/** What is wrong with a photo. One that can't be measured is fine. */
export async function checkWorkPhoto(uri: string) {
  const [isLight, isLarge] = await Promise.all([
    checkImageSizeIsPermitted(uri, MAX_MEBIBYTES).catch(pass),
    checkImageDimensionsArePermitted(uri, MIN_PIXELS).catch(pass),
  ]);
  return { isTooHeavy: !isLight, isTooSmall: !isLarge };
}
