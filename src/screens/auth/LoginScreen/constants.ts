export const AVATAR_SIZE = 100;
/** Minimum height of each step, so that the logo above doesn't move. */
export const CONTENT_HEIGHT = 360;
export const LOGO_AND_TEXT_HEIGHT = 100;

export const TRACKING_STATES = { CLICK_ON_PASSWORD_FREE_SIGNIN: 'SignIn - Click on Password-free sign in' };

export const loginScreenTestIds = {
  LANGUAGE_BUTTON: 'language-button',
  NEXT_BUTTON: 'button-next',
  SIGN_IN_BUTTON: 'button-sign-in',
  GET_STARTED_BUTTON: 'button-get-started',
  FIND_NEW_CUSTOMERS_CARD: 'find-new-customers',
  WORK_WITH_EXISTING_CARD: 'work-with-existing',
  INVITATION_CODE_BUTTON: 'button-do-you-have-invitation-code',
  CREATE_NEW_ACCOUNT_BUTTON: 'button-create-new-account',
  LOGIN_EMAIL_INPUT: 'login-email-input',
  LOGIN_PASSWORD_INPUT: 'login-password-input',
  LOGIN_BUTTON: 'login-button',
};
