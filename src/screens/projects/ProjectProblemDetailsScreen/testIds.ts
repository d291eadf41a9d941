export const projectProblemDetailsScreenTestIds = {
  ACTIVITY_INDICATOR: 'project-problem-details-screen-activity-indicator',
  EDIT_BUTTON: 'project-problem-details-screen-edit-button',
  PROBLEM_TITLE: 'project-problem-details-screen-problem-title',
  PROBLEM_PHOTO: 'project-problem-details-screen-problem-photo',
  EDIT_PROBLEM_BUTTON: 'project-problem-details-screen-edit-problem-button',
  CANCEL_BUTTON: 'project-problem-details-screen-cancel-button',
  SAVE_BUTTON: 'project-problem-details-screen-save-button',
  BACK_BUTTON: 'project-problem-details-screen-back-button',
};
