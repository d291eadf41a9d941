export const problemCreationScreenTestIds = {
  SAVE: 'problem-creation-save',
  CANCEL: 'problem-creation-cancel',
  TITLE: 'problem-creation-title',
  DESCRIPTION: 'problem-creation-description',
  UPLOAD_IMAGE: 'problem-creation-upload-image',
};
