const step = (number: number, moment: string) => `SignIn - Page View PasswordFreeSignIn Step ${number} - ${moment}`;

export const TRACKING_STATES = {
  STEP_1_START: step(1, 'Start'),
  CLICK_ON_NEXT: 'SignIn - Page View PasswordFreeSignIn - Click on Next',
  CLICK_ON_EMAIL_OPTION: 'One-Time Code: Email',
  CLICK_ON_PHONE_OPTION: 'One-Time Code: Phone Number',
  STEP_1_FINISH: step(1, 'Finish'),
  STEP_2_START: step(2, 'Start'),
  CLICK_ON_TRY_AGAIN: 'SignIn - Page View PasswordFreeSignIn - Click on Try again',
  CLICK_ON_CANCEL: 'SignIn - Page View PasswordFreeSignIn - Cancel',
  CLICK_ON_BACK: 'SignIn - Page View PasswordFreeSignIn - Click on Back',
  STEP_2_FINISH: step(2, 'Finish'),
};
