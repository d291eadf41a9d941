import { createContext, useContext } from 'react';
import type { StreamChat } from 'stream-chat';

/**
 * Connection to the chat. It is "unavailable" if the cleaner has nobody to chat with yet or the environment has no chat, and "outdated" if
 * the browser has to reload the page first.
 */
export type ChatConnection =
  | { status: 'off' | 'connecting' | 'outdated' | 'unavailable' }
  | { status: 'failed'; failure: unknown }
  | { status: 'connected'; client: StreamChat; userId: string; unreadCount: number };

export type ChatContextValue = {
  status: ChatConnection['status'];
  /** Undefined unless connected. */
  client?: StreamChat;
  /** The cleaner's id in the chat service. Undefined unless connected. */
  userId?: string;
  /** Total number of unread messages when the connection was opened. */
  initialUnreadCount?: number;
  /** Subscribes to the total number of unread messages. Returns a function that unsubscribes. */
  onUnreadCount: (listener: (total: number) => void) => () => void;
  /** Connects unless already connected. `status` shows whether that worked. */
  connectUserToStream: () => Promise<void>;
  reconectUserToStream: () => Promise<void>;
  disconnectUser: () => Promise<void>;
  /** Marks a conversation as open. Returns a function that undoes this. */
  showChannel: (cid: string) => () => void;
  /** Mutes the sound for new messages while the cleaner looks at the list of conversations. */
  setFreezeSoundNotificationUpdate: (isFrozen: boolean) => void;
};

const nothing = async () => {};

export const notConnected: ChatContextValue = {
  status: 'off',
  onUnreadCount: () => () => {},
  connectUserToStream: nothing,
  reconectUserToStream: nothing,
  disconnectUser: nothing,
  showChannel: () => () => {},
  setFreezeSoundNotificationUpdate: () => {},
};

export const ChatContext = createContext(notConnected);

export const useChat = () => useContext(ChatContext);
