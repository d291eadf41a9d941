export const associatedCleaningDetailsTestIds = {
  GO_BACK_BUTTON: 'associated-cleaning-details-go-back-button',
  CUSTOMER_CHAT_BUTTON: 'associated-cleaning-details-customer-chat-button',
  CONTRACTOR_CHAT_BUTTON: 'associated-cleaning-details-contractor-chat-button',
  PROJECT_TAG: 'associated-cleaning-details-project-tag',
  CHECKLIST_BUTTON: 'associated-cleaning-details-checklist-button',
  INVENTORY_BUTTON: 'associated-cleaning-details-inventory-button',
  PROBLEMS_BUTTON: 'associated-cleaning-details-problems-button',
  MAIN_GUEST_INFO: 'associated-cleaning-details-main-guest',
  NEXT_BOOKING_INFO: 'associated-cleaning-details-next-booking',
  NOTES_FROM_CUSTOMER: 'associated-cleaning-details-notes-from-customer',
};
