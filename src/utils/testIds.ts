/**
 * Returns props with `id` as the test id and as the label, which screen readers read instead of the text, or none without an id. For a
 * readable label, add `accessibilityLabel` after them.
 */
export const setTestId = (id?: string, accessible = true) =>
  id ? { testID: id, accessibilityLabel: id, accessible, accessibilityLabelledBy: undefined } : {};

/**
 * Passed through `setTestId`, a value becomes the accessibility label as well as the test id, so a
 * screen reader reads "chat-button" unless a readable `accessibilityLabel` follows. The value of
 * `CODE_INPUT` is also the beginning of the container's and the error's ids. A test has to match
 * it in full, because a search for a part of the text would find all three.
 */
export const componentTestIds = {
  CODE_INPUT_CONTAINER: 'input-code-number-container',
  CODE_INPUT: 'input-code-number',
  CODE_INPUT_ERROR: 'input-code-number-error',
  CHAT_BUTTON: 'chat-button',
  EMPTY_SCREEN_TITLE: 'empty-screen-title-text',
  EMPTY_SCREEN_SUBTITLE: 'empty-screen-subtitle-text',
  RELOAD_BUTTON: 'reload-button',
};

/**
 * The values are plain strings to the compiler: it reports a misspelled key, but not a changed
 * value that a test has written out. Most values start with "home-screen-", but "help-icon",
 * "show-more-projects" and "notifications-icon" don't, so a search by that prefix misses them.
 * Keep the values distinct, or a lookup by id can't tell two elements apart.
 */
export const homeScreenTestIds = {
  HELP_ICON: 'help-icon',
  ACCEPTED_TAB: 'home-screen-projects-card-accepted-tab',
  REQUESTS_TAB: 'home-screen-projects-card-requests-tab',
  SHOW_MORE_PROJECTS: 'show-more-projects',
  NOTIFICATIONS_ICON: 'notifications-icon',
  PROJECT_CARD_BASE_ID: 'home-screen-project-card',
  CONFIRM_EMAIL: 'home-screen-confirm-email-prompt',
  CONFIRM_EMAIL_AND_PHONE: 'home-screen-confirm-email-and-phone-prompt',
  CONFIRM_PHONE: 'home-screen-confirm-phone-prompt',
  INVITE_CUSTOMERS_CARD_DESCRIPTION: 'home-screen-invite-customers-card-description',
  INVITE_CUSTOMERS_CARD_TITLE: 'home-screen-invite-customers-card-title',
  NEW_CUSTOMER_CARD_DESCRIPTION: 'home-screen-new-customer-card-description',
  NEW_CUSTOMER_CARD_TITLE: 'home-screen-new-customer-card-title',
  YOU_DONT_HAVE_ACCEPTED_PROJECTS_TEXT: 'home-screen-you-dont-have-accepted-projects',
  MARKETPLACE_OFFERS_CARD_SHOW_MORE: 'home-screen-marketplace-offers-show-more',
  MARKETPLACE_OFFERS_CARD_SINGLE_OFFER: 'home-screen-marketplace-offer-card',
  YOU_DONT_HAVE_PROJECT_REQUESTS_TEXT: 'home-screen-you-dont-have-project-requests',
  CONGRATS_INVITE_BANNER_TITLE: 'home-screen-congrats-invite-banner-title',
  CONGRATS_INVITE_BANNER_DONT_SHOW_AGAIN: 'home-screen-congrats-invite-banner-dont-show-again',
};

/**
 * A value can't be derived from its key: `NEXT_BUTTON` is "marketplace-application-profile-next",
 * and the keys with `MODAL_PICTURE_STEP` have values without "modal". Refer to the key instead of
 * typing the id. Some ids extend another one: the violence question has its own id, and its
 * answers add "-yes" and "-no" to it. In the same way, the ids for the front and back of the photo
 * ID add "-frontId" and "-backId" to the id of their relation, so only an exact match finds the
 * shorter one.
 */
export const ProfileIds = {
  MARKETPLACE_APPLICATION_PROFILE_PICTURE_STEP_NO_PHOTO_ACTION: 'marketplace-application-profile-picture-step-no-photo-action',
  MARKETPLACE_APPLICATION_PROFILE_PICTURE_STEP_WITH_PHOTO_ACTION: 'marketplace-application-profile-picture-step-with-photo-action',
  MARKETPLACE_APPLICATION_BIO_INPUT: 'marketplace-application-bio-input',
  MARKETPLACE_APPLICATION_BIO_TEXT_VALIDATION: 'marketplace-application-bio-text-validation',
  MARKETPLACE_APPLICATION_BIO_LETTER_COUNT: 'marketplace-application-bio-letter-count',
  MARKETPLACE_APPLICATION_SETUP_PROFILE_NEXT: 'marketplace-application-setup-profile-next',
  MARKETPLACE_APPLICATION_PROFILE_BUSSINESS_NAME: 'marketplace-application-profile-business-name',
  MARKETPLACE_APPLICATION_PROFILE_WEBSITE: 'marketplace-application-profile-website',
  MARKETPLACE_APPLICATION_PROFILE_FACEBOOK: 'marketplace-application-profile-facebook',
  MARKETPLACE_APPLICATION_PROFILE_INSTAGRAM: 'marketplace-application-profile-instagram',
  MARKETPLACE_APPLICATION_PROFILE_TIKTOK: 'marketplace-application-profile-tiktok',
  MARKETPLACE_APPLICATION_PROFILE_TWITTER: 'marketplace-application-profile-twitter',
  MARKETPLACE_APPLICATION_PROFILE_FIRST_NAME: 'marketplace-application-profile-first-name',
  MARKETPLACE_APPLICATION_PROFILE_LAST_NAME: 'marketplace-application-profile-last-name',
  MARKETPLACE_APPLICATION_PROFILE_DATE_OF_BIRTH_SELECTOR: 'marketplace-application-profile-date-of-birth-selector',
  MARKETPLACE_APPLICATION_PROFILE_HAVE_YOU_EVER_INVOLVE_IN_VIOLENCE: 'marketplace-application-profile-have-you-ever-involve-in-violence',
  MARKETPLACE_APPLICATION_PROFILE_HAVE_YOU_EVER_INVOLVE_IN_VIOLENCE_YES:
    'marketplace-application-profile-have-you-ever-involve-in-violence-yes',
  MARKETPLACE_APPLICATION_PROFILE_HAVE_YOU_EVER_INVOLVE_IN_VIOLENCE_NO:
    'marketplace-application-profile-have-you-ever-involve-in-violence-no',
  MARKETPLACE_APPLICATION_PHOTO_ID_UPLOAD_FRONT_BACK_ID_RELATION: 'marketplace-application-photo-id-upload',
  MARKETPLACE_APPLICATION_PHOTO_ID_UPLOAD_FRONT_ID: 'marketplace-application-photo-id-upload-frontId',
  MARKETPLACE_APPLICATION_PHOTO_ID_UPLOAD_BACK_ID: 'marketplace-application-photo-id-upload-backId',
  MARKETPLACE_APPLICATION_PROFILE_MODAL_PICTURE_BUTTON: 'marketplace-application-profile-modal-picture-button',
  MARKETPLACE_APPLICATION_PROFILE_MODAL_PICTURE_STEP_ADD_PHOTO: 'marketplace-application-profile-picture-step-add-photo',
  MARKETPLACE_APPLICATION_PROFILE_MODAL_PICTURE_STEP_PHOTO_ERRORS: 'marketplace-application-profile-picture-step-photo-errors',
  NEXT_BUTTON: 'marketplace-application-profile-next',
};
