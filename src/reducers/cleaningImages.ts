/*
 * Holds the stored photos and videos of one open job, and the pending uploads of all jobs. An
 * upload starts in the pending list of its assignment and leaves it on success or failure. On
 * success, the stored version joins `images`, provided that its job is still the open one. Loading
 * another job replaces `images` but not the pending lists, so uploads can finish at any time.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { StoredMedia } from '../services/job';
import { type LocalMedia, withoutUri } from './localMedia';

/**
 * Pass `isLoaded` as false for a list that isn't complete yet: `loadedImages` then keeps returning
 * `undefined` for the assignment.
 */
export const setImages = createAction('SET_CLEANING_IMAGES', (images: StoredMedia[], assignmentId: number, isLoaded = true) => ({
  payload: { images, assignmentId, isLoaded },
}));
export const addImageToInProgressList = createAction(
  'ADD_IMAGE_TO_STILL_UPLOADING_CLEANING_IMAGES',
  (image: LocalMedia, assignmentId: number) => ({ payload: { image, assignmentId } }),
);
export const updateUploadSuccess = createAction(
  'CLEANING_IMAGE_UPLOAD_SUCCESSFUL',
  (oldImage: LocalMedia, newImage: StoredMedia, assignmentId: number) => ({ payload: { oldImage, newImage, assignmentId } }),
);
export const updateUploadFailure = createAction('CLEANING_IMAGE_UPLOAD_FAILED', (image: LocalMedia, assignmentId: number) => ({
  payload: { image, assignmentId },
}));
export const deleteImage = createAction('DELETE_CLEANING_IMAGE', (image: StoredMedia) => ({ payload: { image } }));
export const deleteMultipleCleaningImages = createAction('DELETE_MULTIPLE_CLEANING_IMAGES', (imageIds: number[]) => ({
  payload: { imageIds },
}));
export const updateLoading = createAction('UPDATE_LOADING_CLEANING_IMAGES', (loading: boolean) => ({ payload: { loading } }));

export type CleaningImagesState = {
  /** The assignment that `images` belong to. */
  currentAssignmentId: number | null;
  /** Whether `images` is complete. Before the first load, it only contains uploads that finished after the job was opened. */
  isLoaded: boolean;
  /** By assignment, so that uploads still show after another job was opened. */
  imagesStillUploading: Record<number, LocalMedia[]>;
  /**
   * Holds stored media only. Pending uploads have no id to find them by, and stay in
   * `imagesStillUploading`.
   */
  images: StoredMedia[];
  loading: boolean;
};

const initialState: CleaningImagesState = {
  currentAssignmentId: null,
  isLoaded: false,
  imagesStillUploading: {},
  images: [],
  loading: false,
};

/** Returns the photos and videos of an assignment, or `undefined` until they are loaded. */
export const loadedImages = ({ currentAssignmentId, isLoaded, images }: CleaningImagesState, assignmentId: number | null) =>
  isLoaded && currentAssignmentId === assignmentId ? images : undefined;

export const cleaningImages = createReducer(initialState, (on) => {
  // Leaves `imagesStillUploading` alone: opening job 2 during an upload for job 1 must not lose
  // that upload.
  on.addCase(setImages, (state, { payload }) => {
    state.images = payload.images;
    state.currentAssignmentId = payload.assignmentId;
    state.isLoaded = payload.isLoaded;
  });
  on.addCase(addImageToInProgressList, ({ imagesStillUploading }, { payload: { image, assignmentId } }) => {
    imagesStillUploading[assignmentId] = [...(imagesStillUploading[assignmentId] ?? []), image];
  });
  on.addCase(updateUploadSuccess, (state, { payload: { oldImage, newImage, assignmentId } }) => {
    // Runs whichever job is open, since otherwise the finished upload would stay pending when its
    // job is opened again.
    endUpload(state, assignmentId, oldImage.uri);
    // The list may now belong to another job, or already contain this photo.
    const isListed = state.images.some(({ id }) => id === newImage.id);
    // With job 2 open, a photo 9 finished for job 1 is not added. With job 1 open, it is added
    // unless a reload has already brought id 9. `isLoaded` doesn't matter here, so a photo can be
    // listed before the first load.
    if (state.currentAssignmentId === assignmentId && !isListed) state.images.push(newImage);
  });
  on.addCase(updateUploadFailure, (state, { payload }) => endUpload(state, payload.assignmentId, payload.image.uri));
  // Goes by id alone, without checking the assignment. An id that isn't in the list changes
  // nothing.
  on.addCase(deleteImage, (state, { payload }) => {
    state.images = state.images.filter(({ id }) => id !== payload.image.id);
  });
  on.addCase(deleteMultipleCleaningImages, (state, { payload }) => {
    state.images = state.images.filter(({ id }) => !payload.imageIds.includes(id));
  });
  on.addCase(updateLoading, (state, { payload }) => {
    state.loading = payload.loading;
  });
});

/**
 * Finds the upload by its uri, the key that a local file has from the start. An assignment without
 * pending uploads is left without an entry, so a late or repeated result does no harm.
 */
function endUpload({ imagesStillUploading }: CleaningImagesState, assignmentId: number, uri: string) {
  const uploading = imagesStillUploading[assignmentId];
  if (uploading) imagesStillUploading[assignmentId] = withoutUri(uploading, uri);
}
