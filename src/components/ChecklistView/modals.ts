/** The dialogs of a checklist and of its items' photos. */
export const MODALS = { IMAGE: 'IMAGE', MENU: 'MENU', DELETE: 'DELETE', DELETED: 'DELETED', SHARED: 'SHARED' } as const;

/** What a checklist says when it opens after photos of an item were deleted or shared. */
export type ArrivalParams = {
  modalProp?: 'DELETED' | 'SHARED';
  formattedTranslationDeletedCountImagesModal?: string;
  formattedTranslationSharedCountImages?: string;
};
