/*
 * Declares the two messaging screens as routes, each loading its code through a deferred
 * `require`.
 */
import { routes } from './route';

export const messagesRoutes = routes(
  { name: 'MessengerScreen', screen: () => require('../../screens/messages/MessengerScreen').Messenger },
  { name: 'NewConversationScreen', screen: () => require('../../screens/messages/NewConversationScreen').NewConversation },
);
