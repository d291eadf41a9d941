/*
 * Replays actions on the checklist reducer and checks the one item that remains, along with the
 * progress computed from it. The cases centre on photos that are still uploading: the reducer
 * stores these apart from the items and merges them again on each load. They also check when an
 * item keeps its tick, which depends on whether it requires an image and still has a stored one.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import type { ChecklistItemRecord } from '../services/job';
import {
  addChecklistItemToList,
  addNewImageToChecklistItem,
  checklist,
  checklistProgress,
  deleteChecklistItemImageFromList,
  replaceChecklistItemImage,
  resetChecklistState,
  setChecklistItems,
  updateChecklistItemCheckedStatus,
  updateCommentOnChecklistItem,
} from './checklist';
import { stateAfter } from './stateAfter';

const stored = { id: 70, url: '/70.jpg' };
/**
 * Has a `uri` but no `id`, which is how the reducer tells a pending upload from a stored image.
 */
const local = { uri: 'file:a.jpg' };

/**
 * Ticked and requiring an image, but without one. Loading it unchanged therefore stores `checked:
 * 0`, and a row that needs the tick to survive has to pass a stored image or `image_required: 0`.
 */
const item = (fields: Partial<ChecklistItemRecord> = {}) => ({ id: 7, checked: 1, image_required: 1, ...fields }) as ChecklistItemRecord;
/**
 * Loads for project 3, the same one that `attach` and the progress check use. The row with project
 * 4 stands for another job with the same item ids.
 */
const load = (fields?: Partial<ChecklistItemRecord>) => setChecklistItems([item(fields)], 3);
const attach = addNewImageToChecklistItem(7, local, 3);

// Each row holds a title, the actions in order, the item fields to expect, and the number of items
// that count as done.
test.each<[string, UnknownAction[], Partial<ChecklistItemRecord>, number]>([
  ['a reloaded list still shows the upload', [load(), attach, load({ cleanerImages: [stored] })], { cleanerImages: [stored, local] }, 1],
  [
    'a stored image replaces the local one',
    [load(), attach, updateChecklistItemCheckedStatus(7, true), replaceChecklistItemImage(7, stored, local, 3)],
    { cleanerImages: [stored] },
    1,
  ],
  [
    'an upload that the reloaded list contains is shown once',
    [load(), attach, load({ cleanerImages: [stored] }), replaceChecklistItemImage(7, stored, local, 3)],
    { cleanerImages: [stored] },
    1,
  ],
  [
    'a failed upload leaves its item unticked',
    [load(), attach, deleteChecklistItemImageFromList(7, local.uri, 3, true)],
    { checked: 0, cleanerImages: [] },
    0,
  ],
  [
    "a reloaded list doesn't show a failed upload",
    [load(), attach, deleteChecklistItemImageFromList(7, local.uri, 3, true), load()],
    { cleanerImages: [] },
    0,
  ],
  [
    'an item with an image left stays ticked',
    [load({ cleanerImages: [stored, { id: 71 }] }), deleteChecklistItemImageFromList(7, 70, 3)],
    { checked: 1, cleanerImages: [{ id: 71 }] },
    1,
  ],
  [
    'without its optional image, an item stays ticked',
    [load({ image_required: 0, cleanerImages: [stored] }), deleteChecklistItemImageFromList(7, 70, 3)],
    { checked: 1, cleanerImages: [] },
    1,
  ],
  [
    'an unticked item stays unticked when an image is deleted',
    [load({ checked: 0, cleanerImages: [stored, { id: 71 }] }), deleteChecklistItemImageFromList(7, 70, 3)],
    { checked: 0 },
    0,
  ],
  [
    'a list changed in the app shows an upload once',
    [load(), attach, load({ cleanerImages: [stored, local] })],
    { cleanerImages: [stored, local] },
    1,
  ],
  [
    'a reopened checklist still shows the upload',
    [load(), attach, resetChecklistState(), load({ cleanerImages: [stored] })],
    { cleanerImages: [stored, local] },
    1,
  ],
  [
    "a photo for another job of the same home doesn't show on this one",
    [load({ cleanerImages: [stored] }), addNewImageToChecklistItem(7, local, 4)],
    { cleanerImages: [stored] },
    1,
  ],
  ["a ticked item isn't done before its required image is uploaded", [load(), attach], { checked: 0, cleanerImages: [local] }, 0],
  ['a string id finds its item', [load(), updateChecklistItemCheckedStatus('7', false)], { checked: 0 }, 0],
  ['an unknown item changes nothing', [load({ comment: 'a' }), updateCommentOnChecklistItem(8, 'b')], { comment: 'a' }, 0],
])('%s', (_, actions, expected, checked) => {
  const state = stateAfter(checklist, ...actions);
  // The array must hold exactly one item, but only the fields named in the row are compared.
  expect(state.items).toEqual([expect.objectContaining(expected)]);
  // The job's own counts are both 0, so a total of 1 proves that the loaded list was counted
  // instead. That needs the same project id, 3, in the state and in the job.
  expect(checklistProgress(state, { projectId: 3, checklistItemsChecked: 0, checklistItemsTotal: 0 })).toEqual({ checked, total: 1 });
});

// No list is loaded here, so the state's `projectId` is still null and the reducer accepts the
// photo for project 3. The added item has no `cleanerImages` either: the reducer must supply an
// empty array for the photo to be pushed into.
test('a photo can be added to a new item at once', () => {
  const state = stateAfter(checklist, addChecklistItemToList(item({ checked: 0 })), attach);
  expect(state.items[0]?.cleanerImages).toEqual([local]);
});
