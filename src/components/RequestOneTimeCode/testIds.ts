export const RecoveryAndFreeSignInScreenTestIds = {
  EMAIL_RADIO_BUTTON: 'email-sms-radio-button',
  SMS_RADIO_BUTTON: 'sms-radio-button',
  EMAIL_INPUT: 'email-input',
  SMS_INPUT: 'sms-input',
  NEXT_BTN: 'recover-password-next-button',
};
