/*
 * Changes a project's checklist on the server and mirrors the result in the store. Requests go
 * first and the store follows on success, except for photos and videos, which appear at once and
 * are then replaced by the stored file or removed. The cleaner can open another project during a
 * request, so the project id is compared with the open one afterwards or handed to the reducer.
 * Writes run through `checklistRecord`, which is also told when an upload ends, because a load
 * that began earlier may lack the new file.
 */
import { isUnanswered } from '../platform/noAnswer';
import {
  addChecklistItemToList,
  addNewImageToChecklistItem,
  checklistProgress,
  deleteChecklistItemImageFromList,
  replaceChecklistItemImage,
  resetChecklistState,
  setChecklistItems,
  updateChecklistItemCheckedStatus,
  updateCommentOnChecklistItem,
  updateLoading,
} from '../reducers/checklist';
import type { LocalMedia } from '../reducers/localMedia';
import { increaseChecklistItemsTotal, type ProjectState } from '../reducers/project';
import type { AppThunk } from '../reducers/store';
import { addItem, deleteItemMedia, deleteItemMedium, saveItemComment, updateItemStatus, uploadItemMedia } from '../services/checklist';
import type { ChecklistItemRecord, StoredMedia } from '../services/job';
import { fetchProjectChecklist } from '../services/projects';
import { UploadError } from '../services/uploadMedia';
import { logError } from '../utils/logError';
import type { VideoRecord } from '../utils/media/compressVideo';
import { PHOTO_FAILED, type PreparedImage } from '../utils/media/processImage';
import { isGone, isOutdated, isRefusal } from '../utils/requestError';
import { sendOnce } from '../utils/sendOnce';
import { unsentMedia } from '../utils/unsentMedia';
import { keepLocalCopy } from './keepLocalCopy';
import { checklistRecord, fetchChecklistItems, refreshChecklist } from './openChecklist';
import { isOpenProject } from './openProject';
import { changeJob, refreshOpenProject } from './projects';
import { stillPicture } from './stillPicture';

/** Returns whether the job's checklist is complete. Loads it first if necessary. */
export const isChecklistDone =
  (job: Pick<ProjectState, 'checklistId' | 'projectId' | 'checklistItemsChecked' | 'checklistItemsTotal'>): AppThunk<boolean> =>
  async (dispatch, getState) => {
    const { checklistId, projectId } = job;
    // The store holds one checklist at a time, so another project's id there means that this job's
    // items aren't loaded. A job without a checklist needs no load.
    const isMissing = checklistId && projectId && getState().checklist.projectId !== projectId;
    // A failed load is only logged. The progress then comes from what the store and the job
    // already hold.
    if (isMissing) await dispatch(fetchChecklistItems(projectId)).catch(logError);
    const { checked, total } = checklistProgress(getState().checklist, job);
    // Equal counts mean complete: 4 of 4 is, 3 of 4 isn't, and 0 of 0 is too.
    return checked === total;
  };

/** Checks or unchecks an item, but only shows that once the server has accepted it. `isChecked` is its current state. */
export const toggleChecklistItem =
  (projectId: number, itemId: number, isChecked: boolean): AppThunk =>
  async (dispatch, getState) => {
    try {
      await checklistRecord.change(() => updateItemStatus(projectId, itemId, !isChecked));
    } catch (error) {
      // The response may have been lost, or the host has changed the checklist or cancelled the job.
      const mayDiffer = !isRefusal(error) || isOutdated(error);
      // An outdated job reloads the whole project, and a lost response only the checklist. Neither
      // reload is awaited, so the caller gets the error without delay.
      if (mayDiffer && isOpenProject(getState(), projectId)) dispatch(isOutdated(error) ? refreshOpenProject() : refreshChecklist());
      throw error;
    }
    // Another job at the same property has items with the same ids.
    if (isOpenProject(getState(), projectId)) dispatch(updateChecklistItemCheckedStatus(itemId, !isChecked));
  };

/**
 * The comment reaches the store only after the save succeeds. The check passed to `changeJob`
 * answers false, so it never reports that an earlier attempt has arrived.
 */
export const updateChecklistItemComment =
  (projectId: number, itemId: number, comment: string): AppThunk =>
  async (dispatch, getState) => {
    const save = () => saveItemComment(projectId, itemId, comment);
    await dispatch(changeJob(checklistRecord, `comment on ${itemId} of ${projectId}`, save, async () => false, comment));
    if (isOpenProject(getState(), projectId)) dispatch(updateCommentOnChecklistItem(itemId, comment));
  };

/** For each added item, the ids of items that had the same text before it was first sent, e.g. for another room. */
const namesakes = new Map<string, unknown[]>();

/**
 * Adds an item without duplicating it when a response was lost. Texts needn't be unique, so the
 * new item is recognised by its id: if items 4 and 7 already read "Mop the floor" and the server
 * now lists 4, 7 and 9 with that text, `findAdded` returns 9.
 */
export const addChecklistItem =
  (projectId: number, description: string): AppThunk =>
  async (dispatch, getState) => {
    const name = `item of ${projectId}: ${description}`;
    const hasSameText = (item: ChecklistItemRecord) => item.description === description;
    const { items } = getState().checklist;
    // A retry must reuse the ids from the first attempt. A reload in between may have put the
    // added item in the store, and counting it as a namesake would hide it from `findAdded`.
    const before = namesakes.get(name) ?? items.filter(hasSameText).map(({ id }) => id);
    namesakes.set(name, before);
    const findAdded = async () => {
      const { checklistItems = [] } = await fetchProjectChecklist(projectId);
      return checklistItems.find((item) => hasSameText(item) && !before.includes(item.id));
    };
    const add = () => addItem(projectId, description);
    const item = await dispatch(changeJob(checklistRecord, name, add, findAdded));
    // Reached only on success. After a failure the entry stays for the next attempt with the same
    // text.
    namesakes.delete(name);
    // After a lost response, a reload may have added the item already.
    const isKnown = getState().checklist.items.some(({ id }) => id === item.id);
    // Leaving here also skips the total below, which would otherwise count a reloaded item twice.
    if (isKnown || !isOpenProject(getState(), projectId)) return;
    dispatch(addChecklistItemToList({ ...item, cleanerImages: [] }));
    dispatch(increaseChecklistItemsTotal());
  };

/**
 * What an upload needs to know about its item: where the file belongs, and whether a stored file
 * checks the item off.
 */
type Item = Pick<ChecklistItemRecord, 'id' | 'image_required'>;

/** Shows a photo or video on its item while it is being uploaded. */
const addMedium =
  (projectId: number, item: Item, made: VideoRecord, mimeType: 'image/jpg' | 'video/mp4'): AppThunk =>
  async (dispatch, getState) => {
    const isVideo = mimeType === 'video/mp4';
    // From here on, use `file` and not `made`: the upload, the picture on screen and the local
    // copy all depend on the file that was taken over.
    const file = unsentMedia.takeOver(made);
    // A video is shown as a still picture. `shown` also identifies the entry later, when it is
    // replaced or removed, so the same object must be used throughout.
    const shown: LocalMedia = isVideo ? await stillPicture(file) : file;
    dispatch(addNewImageToChecklistItem(item.id, shown, projectId));
    try {
      const stored = await dispatch(() =>
        unsentMedia.during(uploadItemMedia(projectId, item.id, file, mimeType), {
          contractorId: getState().contractor.id,
          to: { projectId, item: { id: item.id, image_required: item.image_required ? 1 : 0 } },
          isVideo,
          file,
        }),
      );
      // Marks a required item as checked in the store without a request of its own. This needs the
      // open project, while the replacement below carries its project id along.
      if (item.image_required && isOpenProject(getState(), projectId)) dispatch(updateChecklistItemCheckedStatus(item.id, true));
      dispatch(replaceChecklistItemImage(item.id, stored, shown, projectId));
    } catch (error) {
      await keepLocalCopy(file);
      // If only the response was lost, the reload shows the photo, and the cleaner needn't take it again. A deleted item disappears.
      const mayDiffer = (isUnanswered(error) || isGone(error)) && isOpenProject(getState(), projectId);
      // The reload is awaited before the temporary picture is removed, so that a photo that did
      // arrive doesn't vanish in between.
      if (mayDiffer) await dispatch(refreshChecklist());
      if (isGone(error)) dispatch(refreshOpenProject());
      // The entry has no server id yet, so its local uri identifies it.
      dispatch(deleteChecklistItemImageFromList(item.id, shown.uri, projectId, true));
      throw error;
    } finally {
      // A load in flight may lack the photo. The next job's load doesn't need it.
      if (isOpenProject(getState(), projectId)) checklistRecord.changed();
    }
  };

/**
 * Adds a photo and logs a failure with the details of the attempt. The error is rethrown, so the
 * caller must still handle it.
 */
export const addImageToChecklistItem =
  (projectId: number, item: Item, image: PreparedImage): AppThunk =>
  async (dispatch) => {
    // Taken before the upload, so the log tells when the attempt began and not when it failed.
    const uploadAttemptTime = new Date().toISOString();
    try {
      await dispatch(addMedium(projectId, item, image, 'image/jpg'));
    } catch (error) {
      logError(error, {
        userMessage: PHOTO_FAILED,
        attributes: { projectId, checklistItemId: item.id, uploadAttemptTime, ...describe(error, image) },
      });
      throw error;
    }
  };

/**
 * Gathers log attributes. Only the file name is kept from the uri, so "file:photos/a.jpg" becomes
 * "a.jpg". Errors other than `UploadError` add an empty context.
 */
const describe = (error: unknown, { uri, width, height }: PreparedImage) => ({
  imageUri: uri.split('/').pop(),
  imageDetails: { width, height },
  errorContext: error instanceof UploadError ? error.context : {},
});

export const addVideoToChecklistItem = (projectId: number, item: Item, video: VideoRecord) =>
  addMedium(projectId, item, video, 'video/mp4');

/** No screen uses it yet. */
export const deleteChecklistItemImage =
  (projectId: number, itemId: number, imageId: number): AppThunk =>
  async (dispatch) => {
    dispatch(updateLoading(true));
    try {
      await checklistRecord.change(() => deleteItemMedium(imageId));
      dispatch(deleteChecklistItemImageFromList(itemId, imageId, projectId));
    } finally {
      dispatch(updateLoading(false));
    }
  };

/** Calls `onDone` after a success. A failure shows a message. */
export const deleteChecklistItemImagesInBulk =
  (itemId: number, images: readonly StoredMedia[], onDone?: () => void): AppThunk =>
  async (dispatch, getState) => {
    const deleted = images.map(({ id }) => id);
    const { projectId } = getState().checklist;
    // Asks the server whether the deletion took effect: true only if none of the ids is left on
    // any item. With 5 and 6 to delete, a remaining 6 gives false. Images without an id are
    // ignored.
    const areGone = async () => {
      const { checklistItems = [] } = await fetchProjectChecklist(Number(projectId));
      return !checklistItems.some(({ cleanerImages = [] }) => cleanerImages.some(({ id }) => id && deleted.includes(id)));
    };
    dispatch(updateLoading(true));
    try {
      // The ids are part of the name, as in "deletion of 5,6", so a different selection counts as
      // a different request.
      await checklistRecord.change(() => sendOnce(`deletion of ${deleted}`, () => deleteItemMedia(deleted), areGone));
      // Read again after the wait, because items may have changed meanwhile and writing back the
      // earlier list would undo that. A null project id means that no checklist is left to update.
      const { items, projectId: openProjectId } = getState().checklist;
      if (openProjectId !== null)
        dispatch(
          setChecklistItems(
            items.map((item) => (item.id === itemId ? without(deleted, item) : item)),
            openProjectId,
          ),
        );
      onDone?.();
    } catch (error) {
      // The error ends here, so the promise resolves either way and `onDone` is the caller's only
      // sign of success.
      console.error('Error deleting checklist item images:', error);
    } finally {
      dispatch(updateLoading(false));
    }
  };

/**
 * Returns a copy of the item without the deleted images. An image with no id isn't stored yet and
 * can't have been deleted, so it stays.
 */
const without = (deleted: number[], item: ChecklistItemRecord): ChecklistItemRecord => ({
  ...item,
  cleanerImages: item.cleanerImages?.filter(({ id }) => id === undefined || !deleted.includes(id)),
});

/** Clears the checklist, unless another job's has replaced it. */
export const forgetChecklist =
  (projectId: number | null): AppThunk =>
  async (dispatch, getState) => {
    if (getState().checklist.projectId === projectId) dispatch(resetChecklistState());
  };
