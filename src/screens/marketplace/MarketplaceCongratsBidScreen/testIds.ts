export const marketplaceOfferBiddingCongratsScreenTestIds = {
  BID_CONGRATS_TITLE_SINGLE_PAGE: 'marketplace-offer-bidding-congrats-title-single-page',
  BID_CONGRATS_TITLE_STEP_1: 'marketplace-offer-bidding-congrats-title-step-1',
  BID_CONGRATS_TITLE_STEP_2: 'marketplace-offer-bidding-congrats-title-step-2',
  SEE_MY_PROFILE: 'marketplace-offer-bidding-see-my-profile',
  GOT_IT_BUTTON: 'marketplace-offer-bidding-got-it-button',
  REVIEW_MORE_OFFERS_BUTTON: 'marketplace-offer-bidding-review-more-offers-button',
};
