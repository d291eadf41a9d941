/*
 * Follows a photo through the cleaning images reducer, from the start of its upload until it is
 * stored or fails, with lists of the same or another job loaded in between. Each case checks both
 * places where a photo can be: the shown list and the pending uploads.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import {
  addImageToInProgressList,
  cleaningImages,
  deleteImage,
  deleteMultipleCleaningImages,
  setImages,
  updateUploadFailure,
  updateUploadSuccess,
} from './cleaningImages';
import { stateAfter } from './stateAfter';

const photo = (id: number) => ({ id, url: `/${id}.jpg` });
const local = { uri: 'file:a.jpg' };
const upload = addImageToInProgressList(local, 1);
const stored = updateUploadSuccess(local, photo(9), 1);

// Each row holds the end of the title, the actions, the ids shown at the end, and the number of
// uploads still pending for assignment 1.
test.each<[string, UnknownAction[], number[], number]>([
  ['shows when it is stored', [setImages([photo(5)], 1), upload, stored], [5, 9], 0],
  ['never shows among another job’s photos', [upload, setImages([photo(6)], 2), stored], [6], 0],
  ['shows once if the reloaded list contains it', [upload, setImages([photo(9)], 1), stored], [9], 0],
  ['continues while another job is open', [upload, setImages([], 2), setImages([], 1)], [], 1],
  ['disappears when it fails', [upload, updateUploadFailure(local, 1)], [], 0],
  ['can fail without having been listed', [updateUploadFailure(local, 1)], [], 0],
])('an upload %s', (_, actions, shown, uploading) => {
  const state = stateAfter(cleaningImages, ...actions);
  expect(state.images.map(({ id }) => id)).toEqual(shown);
  // A failure for an unlisted upload creates no entry for the assignment, hence the fallback to an
  // empty array.
  expect(state.imagesStillUploading[1] ?? []).toHaveLength(uploading);
});

test('deleted photos leave the list', () => {
  const photos = [photo(1), photo(2), photo(3), photo(4)];
  const state = stateAfter(cleaningImages, setImages(photos, 1), deleteImage(photo(1)), deleteMultipleCleaningImages([2, 4]));
  expect(state.images).toEqual([photo(3)]);
});
