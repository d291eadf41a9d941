import type { AppThunk } from '../reducers/store';
import { logError } from '../utils/logError';
import { unsentMedia } from '../utils/unsentMedia';
import { addImageToChecklistItem, addVideoToChecklistItem } from './checklist';
import { addImageToList, addVideoTolist } from './cleaningImages';

/** Restarts uploads that were in flight when Android ended the app or the cleaner logged out. */
export const sendUnsentMedia = (): AppThunk => async (dispatch, getState) => {
  for (const { to, isVideo, file } of await unsentMedia.left(getState().contractor.id)) {
    const add =
      'assignmentId' in to
        ? (isVideo ? addVideoTolist : addImageToList)(to.assignmentId, file)
        : (isVideo ? addVideoToChecklistItem : addImageToChecklistItem)(to.projectId, to.item, file);
    dispatch(add).catch(logError);
  }
};
