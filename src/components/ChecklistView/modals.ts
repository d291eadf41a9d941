/** Dialogs of a checklist and of its photo screen. */
export const MODALS = { IMAGE: 'IMAGE', MENU: 'MENU', DELETE: 'DELETE', DELETED: 'DELETED', SHARED: 'SHARED' } as const;

/** Route parameters of a checklist that opens with a confirmation, after photos were deleted or shared. */
export type ArrivalParams = {
  modalProp?: 'DELETED' | 'SHARED';
  formattedTranslationDeletedCountImagesModal?: string;
  formattedTranslationSharedCountImages?: string;
};
