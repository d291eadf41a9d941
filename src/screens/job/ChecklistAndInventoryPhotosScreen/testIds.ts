/**
 * Test ids for finding the photos screen's buttons and photos in tests.
 */
export const ChecklistAndInventoryPhotosTestIDs = {
  CANCEL_BUTTON: 'checklist-photos-cancel-button',
  DELETE_PHOTO_BUTTON: 'checklist-photos-delete-photo-button',
  PHOTO: 'checklist-photo',
  SHARE_IMAGES_BUTTON: 'checklist-photos-share-images-button',
};
