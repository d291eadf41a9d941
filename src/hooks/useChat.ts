import { createContext, useContext } from 'react';

export type ChatContextValue = {
  /** The connected cleaner's id in the chat; absent before. */
  userId?: string;
  /** All unread messages, as counted when the cleaner was connected; absent before. */
  initialUnreadCount?: number;
  /** Calls back with each new total of unread messages; gives the way to stop. */
  onUnreadCount: (listener: (total: number) => void) => () => void;
  disconnectUser: () => Promise<void>;
};

export const ChatContext = createContext<ChatContextValue>({ onUnreadCount: () => () => {}, disconnectUser: async () => {} });

export const useChat = () => useContext(ChatContext);
