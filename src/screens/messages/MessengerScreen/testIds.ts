export const MessengerTestIds = {
  SEARCH_BUTTON: 'messenger-search-button',
  CHAT_CARD: 'chat-card',
  CHAT_SEARCH_CONVERSATIONS: 'chat-search-conversations',
  CHAT_SEARCH_CONTACTS: 'chat-search-contacts',
  CHAT_SEARCH_MESSAGES: 'chat-search-messages',
};
