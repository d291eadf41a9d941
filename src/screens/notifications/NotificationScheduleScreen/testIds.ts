export const notificationSettingsTestIds = {
  NS_ALLOW_NOTIFICATIONS_SELECTOR: 'notification-schedule-allow-notifications-selector',
  NS_FROM_SELECTOR: 'notification-schedule-from-selector-',
  NS_TO_SELECTOR: 'notification-schedule-to-selector-',
  NS_MODAL: 'notification-settings-modal',
  NS_CHECKBOX_ITEM_MODAL: 'notification-settings-checkbox-item-modal-',
  NS_OK_MODAL: 'notification-settings-ok-button-modal',
};
