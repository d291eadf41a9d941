import type { ReactNode } from 'react';
import { ChatContext } from '../hooks/useChat';

const notConnected = { onUnreadCount: () => () => {}, disconnectUser: async () => {} };

/** What the chat keeps for the whole app, whoever is logged in. */
export const GlobalChatProvider = ({ children }: { children: ReactNode }) => children;

/** The logged-in cleaner's chat. */
export const BRCVChatProvider = ({ children }: { children: ReactNode }) => (
  <ChatContext.Provider value={notConnected}>{children}</ChatContext.Provider>
);
