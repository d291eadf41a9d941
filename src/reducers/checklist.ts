import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ChecklistItemRecord, Media, StoredMedia } from '../services/job';
import { isItemDone, needsMedia } from '../utils/checklist';
import { type LocalMedia, withoutUri } from './localMedia';
import type { ProjectState } from './projectRecord';

type Id = number | string;

export const setChecklistItems = createAction('SET_CHECKLIST_ITEMS', (items: ChecklistItemRecord[], projectId: Id) => ({
  payload: { items, projectId },
}));
export const resetChecklistState = createAction('RESET_CHECKLIST_STATE');
export const updateLoading = createAction('UPDATE_CHECKLIST_LOADING', (loading: boolean) => ({ payload: { loading } }));
export const addNewImageToChecklistItem = createAction('ADD_IMAGE_TO_CHECKLIST_ITEM', (itemId: Id, image: LocalMedia, projectId: Id) => ({
  payload: { itemId, image, projectId },
}));
export const replaceChecklistItemImage = createAction(
  'REPLACE_CHECKLIST_ITEM_IMAGE',
  (itemId: Id, newImage: StoredMedia, oldImage: LocalMedia, projectId: Id) => ({ payload: { itemId, newImage, oldImage, projectId } }),
);
export const updateCommentOnChecklistItem = createAction('UPDATE_CHECKLIST_ITEM_COMMENT', (itemId: Id, comment: string) => ({
  payload: { itemId, comment },
}));
export const updateChecklistItemCheckedStatus = createAction('UPDATE_CHECKLIST_ITEM_CHECKED_STATUS', (itemId: Id, checked: boolean) => ({
  payload: { itemId, checked },
}));
export const addChecklistItemToList = createAction('ADD_CHECKLIST_ITEM', (item: ChecklistItemRecord) => ({ payload: { item } }));

const removedImage = (itemId: Id, imageIdOrUri: Id, projectId: Id) => ({ payload: { itemId, imageIdOrUri, projectId } });
const deleteStoredImage = createAction('DELETE_CHECKLIST_ITEM_IMAGE', removedImage);
const dropFailedUpload = createAction('IMAGE_UPLOAD_FAILED', removedImage);

/** Removes an image from its item: stored images by id, failed uploads by uri. */
export const deleteChecklistItemImageFromList = (itemId: Id, imageIdOrUri: Id, projectId: Id, uploadFailed = false) =>
  (uploadFailed ? dropFailedUpload : deleteStoredImage)(itemId, imageIdOrUri, projectId);

type ChecklistItem = ChecklistItemRecord & { cleanerImages: Media[] };

export type ChecklistState = {
  items: ChecklistItem[];
  loading: boolean;
  projectId: Id | null;
  /** By project and item. Separate from `items`, so that a reloaded list still shows pending uploads. */
  imagesStillUploading: Record<Id, Record<Id, LocalMedia[]>>;
};

const initialState: ChecklistState = { items: [], loading: false, projectId: null, imagesStillUploading: {} };

type Job = Pick<ProjectState, 'projectId' | 'checklistItemsChecked' | 'checklistItemsTotal'>;

/** Returns the progress of a checklist. The job's own counts may be older, so they are only used until the list is loaded. */
export function checklistProgress({ items, projectId }: Pick<ChecklistState, 'items' | 'projectId'>, job: Job) {
  if (projectId !== job.projectId) return { checked: job.checklistItemsChecked, total: job.checklistItemsTotal };
  const tasks = items.filter(({ is_subtitle }) => !is_subtitle);
  return { checked: tasks.filter(isItemDone).length, total: tasks.length };
}

export const checklist = createReducer(initialState, (on) => {
  on.addCase(setChecklistItems, (state, { payload: { items, projectId } }) => {
    state.imagesStillUploading[projectId] ??= {};
    const uploading = state.imagesStillUploading[projectId];
    state.items = items.map((item) => ({
      ...item,
      checked: checkedOf(item),
      // A list derived from the current one already contains the pending uploads, which have no id.
      cleanerImages: [...(item.cleanerImages ?? []).filter(({ id }) => id !== undefined), ...(uploading[item.id] ?? [])],
    }));
    state.projectId = projectId;
  });
  // Uploads continue in the background, and appear again when their list is loaded.
  on.addCase(resetChecklistState, ({ imagesStillUploading }) => ({ ...initialState, imagesStillUploading }));
  on.addCase(updateLoading, (state, { payload }) => {
    state.loading = payload.loading;
  });
  on.addCase(addNewImageToChecklistItem, (state, { payload: { itemId, image, projectId } }) => {
    // Another job at the same property has the same items.
    if (state.projectId === null || String(state.projectId) === String(projectId)) findItem(state, itemId)?.cleanerImages.push(image);
    state.imagesStillUploading[projectId] ??= {};
    const uploading = state.imagesStillUploading[projectId];
    uploading[itemId] = [...(uploading[itemId] ?? []), image];
  });
  on.addCase(replaceChecklistItemImage, (state, { payload: { itemId, newImage, oldImage, projectId } }) => {
    endUpload(state, projectId, itemId, oldImage.uri);
    const item = findItem(state, itemId);
    if (!item) return;
    // The list may have been reloaded in between, and already contain the stored image.
    const others = item.cleanerImages.filter(({ id }) => id !== newImage.id);
    item.cleanerImages = others.map((image) => (image.uri === oldImage.uri ? newImage : image));
  });
  on.addCase(updateCommentOnChecklistItem, (state, { payload }) => {
    const item = findItem(state, payload.itemId);
    if (item) item.comment = payload.comment;
  });
  on.addCase(updateChecklistItemCheckedStatus, (state, { payload }) => {
    const item = findItem(state, payload.itemId);
    if (item) item.checked = payload.checked ? 1 : 0;
  });
  on.addCase(addChecklistItemToList, (state, { payload }) => {
    state.items.push({ cleanerImages: [], ...payload.item });
  });
  on.addCase(deleteStoredImage, (state, { payload: { itemId, imageIdOrUri } }) => {
    keepImages(state, itemId, ({ id }) => String(id) !== String(imageIdOrUri));
  });
  on.addCase(dropFailedUpload, (state, { payload: { itemId, imageIdOrUri, projectId } }) => {
    endUpload(state, projectId, itemId, String(imageIdOrUri));
    keepImages(state, itemId, ({ uri }) => uri !== imageIdOrUri);
  });
});

/** Ids from links are strings, the server's are numbers. */
const findItem = ({ items }: ChecklistState, itemId: Id) => items.find(({ id }) => String(id) === String(itemId));

function endUpload({ imagesStillUploading }: ChecklistState, projectId: Id, itemId: Id, uri: string) {
  const ofProject = imagesStillUploading[projectId];
  if (ofProject?.[itemId]) ofProject[itemId] = withoutUri(ofProject[itemId], uri);
}

/** An item that requires an image isn't done until one has been uploaded. */
const checkedOf = ({ checked, image_required, cleanerImages }: ChecklistItemRecord) =>
  needsMedia({ image_required, cleanerImages: cleanerImages?.filter(({ id }) => id !== undefined) }) ? 0 : checked;

function keepImages(state: ChecklistState, itemId: Id, isKept: (image: Media) => boolean) {
  const item = findItem(state, itemId);
  if (!item) return;
  item.cleanerImages = item.cleanerImages.filter(isKept);
  item.checked = checkedOf(item);
}
