export const ChecklistDetailsTestIDs = {
  BACK_ARROW_BUTTON: 'checklist-details-back-arrow-button',
  ADD_ITEM_BUTTON: 'checklist-details-add-item-button',
  CHECKLIST_ITEM: 'checklist-details-item',
  TEXT: 'text',
  CHECKBOX: 'checkbox',
  OPTIONS: 'options',
  IMAGE: 'image',
  PROTO_REQUIRED_MODAL_BUTTON_CANCEL: 'proto-required-modal-button-cancel',
  PROTO_REQUIRED_MODAL_BUTTON_TAKE_PHOTO: 'proto-required-modal-button-take-photo',
};
