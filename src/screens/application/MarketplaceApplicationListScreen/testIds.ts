export const marketplaceApplicationScreenTestIds = {
  REVIEW_BUTTON: 'marketplace-application-review-button',
  ADD_MORE_REFERENCES_CARD_BUTTON: 'marketplace-list-button-add-more-references',
  ADD_MORE_REFERENCES_SCREEN_BUTTON: 'marketplace-list-button-add-more-references-screen',
  BACK_ARROW_BUTTON: 'marketplace-application-list-back-arrow-button',
  LIST_LATER_BUTTON: 'marketplace-application-list-later-button',
  LIST_CARD_BASE_ID: 'marketplace-list-card-',
  NEXT_BUTTON: 'marketplace-list-button-next',
};
