import type { WorkPhoto } from '../services/contractor';
import { logError } from './logError';
import { checkImageDimensionsArePermitted, checkImageSizeIsPermitted } from './media/imageLimits';

/** The server's ids for the review status of a photo. */
export const WORK_PHOTOS_STATUSES = { PENDING: 1, APPROVED: 2, REJECTED: 3 };

/** Photos that wait for their review count too. */
export const MAX_WORK_PHOTOS = 6;

export const countWorkPhotos = (photos: readonly WorkPhoto[]) =>
  photos.filter(({ statusId }) => statusId !== WORK_PHOTOS_STATUSES.REJECTED).length;

const MAX_MEBIBYTES = 20;
const MIN_PIXELS = 500;

const pass = (error: unknown) => {
  logError(error);
  return true;
};

/** Returns what is wrong with a photo. If it can't be measured, it is accepted. */
export async function checkWorkPhoto(uri: string) {
  const [isLight, isLarge] = await Promise.all([
    checkImageSizeIsPermitted(uri, MAX_MEBIBYTES).catch(pass),
    checkImageDimensionsArePermitted(uri, MIN_PIXELS).catch(pass),
  ]);
  return { isTooHeavy: !isLight, isTooSmall: !isLarge };
}
