/** Of the settings of one category of notifications. */
export const generalBaseScreenTestIds = {
  NOTIFICATION_LINK_TOGGLE_SELECTION_IN_APP: 'notification-link-toggle-selection-in-app',
  NOTIFICATION_LINK_TOGGLE_SELECTION_IN_APP_TEXT: 'notification-link-toggle-selection-in-app-text',
  NOTIFICATION_LINK_TOGGLE_SELECTION_EMAIL: 'notification-link-toggle-selection-email',
  NOTIFICATION_LINK_TOGGLE_SELECTION_EMAIL_TEXT: 'notification-link-toggle-selection-email-text',
  NOTIFICATION_LINK_TOGGLE_SELECTION_MOBILE: 'notification-link-toggle-selection-mobile',
  NOTIFICATION_LINK_TOGGLE_SELECTION_MOBILE_TEXT: 'notification-link-toggle-selection-mobile-text',
  NOTIFICATION_SETTINGS_BUTTON_UPDATE: 'notification-settings-button-update',
  NOTIFICATION_SETTINGS_BUTTON_RESET: 'notification-settings-button-reset',
  NOTIFICATION_SETTINGS_MODAL_BUTTON_OK_GROUP: 'notification-settings-modal-button-ok-group',
  NOTIFICATION_SETTINGS_MODAL_GROUP: 'notification-settings-modal-group',
  NOTIFICATION_SETTINGS_SELECTOR_GROUP: 'notification-settings-selector-group',
  NOTIFICATION_SINGLE_CHECKBOX_PREFIX: 'notification-settings-single-checkbox',
  NOTIFICATION_TITLE_IN_APP_WITH_INFO: 'notification-title-in-app-with-info',
  NOTIFICATION_TITLE_IN_APP_WITH_INFO_MODAL_DESCRIPTION: 'notification-title-in-app-with-info-modal-description',
  NOTIFICATION_TITLE_MOBILE_WITH_INFO: 'notification-title-mobile-with-info',
};
