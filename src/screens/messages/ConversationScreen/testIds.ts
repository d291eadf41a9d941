export const conversationScreenTestIds = {
  OTHER_USER_NAME: 'conversation-screen-user-name',
  OFFER_DETAILS: 'conversation-screen-offer-details',
  BUTTON_AGREE_TO_CHAT_RULES: 'conversation-screen-button-agree-to-chat-rules',
};
