export const instantBidsNewTestIds = {
  CTA_BUTTON: 'instant-bids-new-cta-button',
  BASE_FEES_TAB: 'instant-bids-base-fees-tab',
  EXTRAS_TAB: 'instant-bids-extras-tab',
  MY_MESSAGES_TO_CUSTOMERS: 'instant-bids-my-messages-to-customers',
};

export const baseCleaningFeeCardTestIds = { QUESTION_ICON: 'base-cleaning-fee-card-question-icon' };
