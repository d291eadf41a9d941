import type { UnknownAction } from '@reduxjs/toolkit';
import { isUnanswered } from '../platform/noAnswer';
import {
  addImageToInProgressList,
  deleteImage,
  deleteMultipleCleaningImages,
  setImages,
  updateLoading,
  updateUploadFailure,
  updateUploadSuccess,
} from '../reducers/cleaningImages';
import type { LocalMedia } from '../reducers/localMedia';
import type { AppThunk } from '../reducers/store';
import { deleteCleaningImage, deleteCleaningImages, fetchCleaningImages, uploadCleaningMedia } from '../services/cleaningImages';
import type { StoredMedia } from '../services/job';
import { newestWins, upToDate } from '../utils/latest';
import { logError } from '../utils/logError';
import type { VideoRecord } from '../utils/media/compressVideo';
import type { PreparedImage } from '../utils/media/processImage';
import { isGone } from '../utils/requestError';
import { sendOnce } from '../utils/sendOnce';
import { unsentMedia } from '../utils/unsentMedia';
import { keepLocalCopy } from './keepLocalCopy';
import { isOpenAssignment } from './openProject';
import { refreshOpenProject } from './projects';
import { stillPicture } from './stillPicture';

const startImages = newestWins();
const deletions = upToDate();

/** Loads the photos and videos of the open assignment. `isQuiet` hides the loading indicator and error messages. */
export const fetchImages =
  (assignmentId: number, { isQuiet = false } = {}): AppThunk =>
  async (dispatch, getState) => {
    // A quiet load would replace the one that the cleaner is waiting for, and might fail.
    if (isQuiet && getState().cleaningImages.loading) return;
    const isNewest = startImages();
    if (getState().cleaningImages.currentAssignmentId !== assignmentId) dispatch(setImages([], assignmentId, false));
    if (!isQuiet) dispatch(updateLoading(true));
    const before = getState().cleaningImages.images;
    try {
      const images = await deletions.read(() => fetchCleaningImages(assignmentId, { errorHandle: !isQuiet }));
      if (!isNewest() || !isOpenAssignment(getState(), assignmentId)) return;
      // An upload that has ended since the request may be missing in the response.
      const known = new Set([...before, ...images].map(({ id }) => id));
      const arrived = getState().cleaningImages.images.filter(({ id }) => !known.has(id));
      dispatch(setImages([...images, ...arrived], assignmentId));
    } finally {
      if (isNewest()) dispatch(updateLoading(false));
    }
  };

/** Shows a photo or video of the job while it is being uploaded. */
const addMedium =
  (assignmentId: number, made: VideoRecord, mimeType: 'image/jpeg' | 'video/mp4'): AppThunk =>
  async (dispatch, getState) => {
    const isVideo = mimeType === 'video/mp4';
    const file = unsentMedia.takeOver(made);
    const shown: LocalMedia = isVideo ? await stillPicture(file) : file;
    dispatch(addImageToInProgressList(shown, assignmentId));
    try {
      const unsent = { contractorId: getState().contractor.id, to: { assignmentId }, isVideo, file };
      const stored = await dispatch(() => unsentMedia.during(uploadCleaningMedia(assignmentId, file, mimeType), unsent));
      dispatch(updateUploadSuccess(shown, stored, assignmentId));
    } catch (error) {
      await keepLocalCopy(file);
      // If only the response was lost, show the stored file, so that the cleaner doesn't add it again.
      const mayBeStored = isUnanswered(error) && isOpenAssignment(getState(), assignmentId);
      if (mayBeStored) await dispatch(fetchImages(assignmentId, { isQuiet: true })).catch(logError);
      dispatch(updateUploadFailure(shown, assignmentId));
      if (isGone(error)) dispatch(refreshOpenProject());
      throw error;
    }
  };

export const addImageToList = (assignmentId: number, image: PreparedImage) => addMedium(assignmentId, image, 'image/jpeg');

/** Never rejects, because the upload has already shown a message. */
export const addVideoTolist =
  (assignmentId: number, video: VideoRecord): AppThunk =>
  async (dispatch) => {
    await dispatch(addMedium(assignmentId, video, 'video/mp4')).catch(logError);
  };

/** After a lost response, asks the server whether they are gone, so that deleted photos don't stay visible. */
const deleteMedia =
  (medias: number[], send: () => Promise<void>, change: UnknownAction): AppThunk =>
  async (dispatch, getState) => {
    const { currentAssignmentId } = getState().cleaningImages;
    const areGone = async () =>
      currentAssignmentId !== null && (await fetchCleaningImages(currentAssignmentId)).every(({ id }) => !medias.includes(id));
    dispatch(updateLoading(true));
    try {
      await deletions.change(() => sendOnce(`deletion of ${medias}`, send, areGone));
      dispatch(change);
    } finally {
      dispatch(updateLoading(false));
    }
  };

export const deleteImageFromList = (media: StoredMedia) => deleteMedia([media.id], () => deleteCleaningImage(media.id), deleteImage(media));

export const deleteMultipleMediasFromAssignment = (medias: number[]) =>
  deleteMedia(medias, () => deleteCleaningImages(medias), deleteMultipleCleaningImages(medias));
