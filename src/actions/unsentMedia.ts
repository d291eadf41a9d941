import type { AppThunk } from '../reducers/store';
import { logError } from '../utils/logError';
import { unsentMedia } from '../utils/unsentMedia';
import { addImageToChecklistItem, addVideoToChecklistItem } from './checklist';
import { addImageToList, addVideoTolist } from './cleaningImages';

/** Sends again what was on its way when Android ended the app. */
export const sendUnsentMedia = (): AppThunk => async (dispatch, getState) => {
  for (const { to, isVideo, file } of await unsentMedia.left(getState().contractor.id)) {
    const add =
      'assignmentId' in to
        ? (isVideo ? addVideoTolist : addImageToList)(to.assignmentId, file)
        : (isVideo ? addVideoToChecklistItem : addImageToChecklistItem)(to.projectId, to.item, file);
    dispatch(add).catch(logError);
  }
};
