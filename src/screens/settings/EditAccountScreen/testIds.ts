export const editAccountTestIds = {
  EMAIL_INPUT: 'edit-account-screen-email-input',
  PHONE_INPUT: 'edit-account-screen-phone-input',
  OLD_PASSWORD_INPUT: 'edit-account-screen-old-password-input',
  NEW_PASSWORD_INPUT: 'edit-account-screen-new-password-input',
  BIOMETRIC_AUTHENTICATION_CHECKBOX: 'edit-account-screen-biometric-authentication-checkbox',
  LANGUAGE_SELECTOR: 'edit-account-screen-language-selector',
  TIME_FORMAT_SELECTOR: 'edit-account-screen-time-format-selector',
  FIRST_DAY_OF_WEEK_SELECTOR: 'edit-account-screen-first-day-of-week-selector',
  DISTANCE_UNIT_SELECTOR: 'edit-account-screen-distance-unit-selector',
  DELETE_ACCOUNT_BUTTON: 'edit-account-screen-delete-account-button',
  UPDATE_BUTTON: 'edit-account-screen-update-button',
};
