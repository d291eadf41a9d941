/** Ids that end in "prefix" are followed by an index. */
export const myCustomersScreenTestIds = {
  CANCEL_PRICE_CHANGE_BUTTON_PREFIX: 'my-customers-cancel-price-change-button-prefix',
  CANCEL_INVITE_BUTTON_PREFIX: 'my-customers-cancel-invite-button-prefix',
  INVITATION_CODE_BANNER: 'my-customers-invitation-code-banner',
  INVITE_CODE_TEXT_PREFIX: 'my-customers-invite-code-text-prefix',
  INVITE_EMAIL_OR_PHONE_TEXT_PREFIX: 'my-customers-invite-email-or-phone-text-prefix',
  INVITE_NAME_TEXT_PREFIX: 'my-customers-invite-name-text-prefix',
  INVITE_ROLES_TEXT_PREFIX: 'my-customers-invite-roles-text-prefix',
  INVITE_TOGGLE_MORE_ROLES_LINK_PREFIX: 'my-customers-invite-toggle-more-roles-link-prefix',
  REQUEST_PRICE_CHANGE_BUTTON_PREFIX: 'my-customers-request-price-change-button-prefix',
  RESEND_INVITE_BUTTON_PREFIX: 'my-customers-resend-invite-button-prefix',
  REVIEW_NOW_LINK_PREFIX: 'my-customers-review-now-link-prefix',
  SEARCH_BUTTON: 'my-customers-search-button',
  SEARCH_INPUT: 'my-customers-search-input',
  TOGGLE_FORCE_ASSIGN_LABEL_PREFIX: 'my-customers-toggle-force-assign-label-prefix',
  TOGGLE_FORCE_ASSIGN_SWITCH_PREFIX: 'my-customers-toggle-force-assign-switch-prefix',
  TOGGLE_PROPERTIES_EXPAND_BUTTON_PREFIX: 'my-customers-toggle-properties-expand-button-prefix',
};

export const invitationCodeInputTestIds = { CHECK_ICON: 'invitation-code-check-icon' };
