export const NewConversationTestIds = {
  SEARCH_INPUT: 'new-conversation-search-input',
  CONTACT_CARD: 'new-conversation-contact-card',
};
