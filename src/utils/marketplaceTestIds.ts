/**
 * Holds the test ids of three marketplace screens, one object for each, so that a component and
 * its test can share a constant instead of repeating the text. No id occurs twice, but some, such
 * as 'status' and 'host-name', lack the screen's prefix and could easily collide with ids
 * elsewhere.
 */
export const marketplaceScreenTestIds = {
  BIDS_AND_OFFERS_TAB: 'marketplace-screen-pending-offers-and-bids-tab',
  ACCEPTED_OFFERS_TAB: 'marketplace-screen-accepted-offers-tab',
  INSTANT_BIDS_NOT_ELIGIBLE_TITLE: 'marketplace-screen-instant-bids-not-eligible-title',
  INSTANT_BIDS_NOT_ELIGIBLE_DESCRIPTION: 'marketplace-screen-instant-bids-not-eligible-description',
  MANAGE_INSTANT_BIDS_BUTTON: 'marketplace-screen-manage-instant-bids-button',
  SEE_MY_PROFILE: 'marketplace-screen-instant-bids-see-my-profile-btn',
  OFFER_CARD: 'marketplace-screen-offer-card',
  REJECT_OFFER: 'reject-offer',
  BID_NOW: 'bid-now',
  BID_DETAILS: 'bid-details',
  ACCEPTED_OFFER: 'marketplace-screen-accepted-offer',
  HOST_NAME: 'host-name',
  BID_PRICE: 'bid-price',
  CHAT_BUTTON: 'chat-button',
  JOIN_OUR_MARKETPLACE_BUTTON: 'marketplace-button-join-marketplace',
  STATUS: 'status',
};

/**
 * The prefixes are mixed: `BID_VALUE` starts with 'marketplace-offer-details', the others with
 * 'marketplace-offers-new-offer'. An id can't be derived from its key.
 */
export const marketplaceOfferDetailsScreenTestIds = {
  BID_BUTTON: 'marketplace-offers-new-offer-modal-bid-button',
  REJECT_OR_CANCEL_BUTTON: 'marketplace-offers-new-offer-modal-button-reject-or-cancel-offer',
  JOIN_MARKETPLACE_BUTTON: 'marketplace-offers-new-offer-modal-button-join-marketplace',
  CHECKLIST: 'marketplace-offers-new-offer-modal-button-checklist',
  BID_VALUE: 'marketplace-offer-details-bid-value',
  REJECT_OR_CANCEL_BID_CONFIRM: 'marketplace-offers-new-offer-reject-or-cancel-modal-confirm',
  REJECT_OR_CANCEL_BID_CANCEL: 'marketplace-offers-new-offer-reject-or-cancel-modal-back',
};

/**
 * `BID_BUTTON` is also a key of the offer details above, with another id, so a test has to pick
 * the object of the screen it shows.
 */
export const marketplaceOfferBiddingScreenTestIds = {
  BID_VALUE_INPUT: 'marketplace-offer-bidding-screen-price-input',
  CHARGE_TYPE_FLAT: 'marketplace-offer-bidding-charge-type-flat',
  CHARGE_TYPE_HOURLY: 'marketplace-offer-bidding-charge-type-hourly',
  MESSAGE_INPUT: 'marketplace-offer-bidding-message-input',
  SAVE_TEXT_CHECKBOX: 'marketplace-offer-bidding-save-text-checkbox',
  BID_BUTTON: 'marketplace-offer-bidding-bid-button',
};
