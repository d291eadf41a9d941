import { createContext, useContext } from 'react';
import type { StreamChat } from 'stream-chat';

/**
 * Whether the cleaner can chat. "unavailable" is who has nobody to chat with yet, and an environment without chat;
 * with an "outdated" page the chat opens only once that is loaded anew.
 */
export type ChatConnection =
  | { status: 'off' | 'connecting' | 'outdated' | 'unavailable' }
  | { status: 'failed'; failure: unknown }
  | { status: 'connected'; client: StreamChat; userId: string; unreadCount: number };

export type ChatContextValue = {
  status: ChatConnection['status'];
  /** The service's client while the cleaner is connected. */
  client?: StreamChat;
  /** The connected cleaner's id in the chat; absent before. */
  userId?: string;
  /** All unread messages, as counted when the cleaner was connected; absent before. */
  initialUnreadCount?: number;
  /** Calls back with each new total of unread messages; gives the way to stop. */
  onUnreadCount: (listener: (total: number) => void) => () => void;
  /** Connects unless that has happened. It never fails: what came of it stands in `status`. */
  connectUserToStream: () => Promise<void>;
  reconectUserToStream: () => Promise<void>;
  disconnectUser: () => Promise<void>;
  /** Tells which conversation is open; gives the way to tell that it no longer is. */
  showChannel: (cid: string) => () => void;
  /** Keeps new messages from ringing while the cleaner looks at the list of conversations. */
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
