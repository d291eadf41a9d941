export const referencesTestIds = {
  REFERENCES_STEP_TITLE: 'marketplace-application-work-references-title',
  REFERENCES_STEP_SUBTITLE: 'marketplace-application-work-references-subtitle',
  REFERENCES_STEP_REFERENCE_BOX: 'marketplace-application-work-references-reference-box',
  REFERENCES_STEP_REQUEST_REFERENCES_BUTTON: 'marketplace-application-work-request-references-button',
  REFERENCES_STEP_EMAIL_PHONE_PICKER: 'marketplace-application-email-phone-picker',
  REFERENCES_STEP_EMAIL_CONTACT: 'marketplace-application-work-references-email-contact',
  REFERENCES_STEP_PHONE_CONTACT: 'marketplace-application-work-references-phone-contact',
  REFERENCES_STEP_CONTACT_NAME_INPUT: 'marketplace-application-work-references-contact-name',
  REFERENCES_STEP_CONTACT_PHONE_INPUT: 'marketplace-application-work-references-contact-phone',
  REFERENCES_STEP_CONTACT_EMAIL_INPUT: 'marketplace-application-work-references-contact-email',
  REFERENCES_STEP_CONTACT_INVITE_MESSAGE: 'marketplace-application-work-references-contact-invite-message',
  CONGRATS_TEXT: 'marketplace-application-congrats-text',
};
