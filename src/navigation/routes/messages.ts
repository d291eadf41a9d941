import { placeholder, routes } from './route';

export const messagesRoutes = routes(
  { name: 'MessengerScreen', screen: placeholder },
  { name: 'NewConversationScreen', screen: placeholder },
);
