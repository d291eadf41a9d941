export const moreOptionsScreenTestIds = {
  HELP_BUTTON: 'more-options-help-button',
  SETTINGS_BUTTON: 'more-options-settings-button',
  LOGOUT_BUTTON: 'more-options-logout-button',
  PROFILE_PHOTO: 'more-options-profile-photo-button',
  CONTRACTOR_NAME: 'more-options-contractor-name',
  REVIEWS_BUTTON: 'more-options-reviews-button',
  PAYOUTS: 'more-options-payments-button',
  MY_CUSTOMERS: 'more-options-my-customers-button',
  PRIVACY_POLICY: 'more-options-privacy-policy-button',
};

export const accountSettingsModalTestIds = {
  MARKETPLACE_PROFILE: 'account-settings-modal-marketplace-profile-button',
  ACCOUNT: 'account-settings-modal-account-button',
  NOTIFICATIONS: 'account-settings-modal-notifications-button',
  INTEGRATIONS: 'account-settings-modal-integrations-button',
  PAYOUT_ACCOUNT: 'account-settings-modal-payout-account-button',
};
