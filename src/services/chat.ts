import type { Attachment } from 'stream-chat';
import type { ChatMember } from './contractor';
import { http, path } from './http';

export type ChatFile = {
  uri: string;
  name: string;
  /** MIME type. */
  type: string;
  kind: 'image' | 'video' | 'document';
};

/** File for a conversation's next message, with the status of its upload to the chat service. */
export type ChatUpload = {
  id: string;
  channelId: string;
  file: ChatFile;
  status: 'uploading' | 'uploaded' | 'failed';
  url: string;
  thumb_url?: string;
};

/**
 * Message that was sent from this device. `status` is "sending", "interrupted" (the app has ended), "received", "failed", or the infraction
 * that the server found.
 */
export type QueuedMessage = {
  customId: string;
  streamMessage: { text?: string; attachments?: Attachment[]; mentioned_users?: string[]; quoted_message_id?: string | null };
  status: string;
  /** Time of the last change of `status`. */
  changedAt?: number;
  createdAt: Date;
  channelId: string;
  /** Key of the message that was the newest when this one was sent. Undefined if there was none. */
  follows?: string;
};

export type ChatContact = { id: number; user_id: number; full_name?: string | null; profile_picture_full_path?: string | null };

export type TranslationLanguage = { code: string; language: string };

/** Returns the cleaner's chat user, with the token to connect. */
export async function getMemberInfo({ errorHandle = true } = {}): Promise<ChatMember | null> {
  const { data } = await http.get<{ data: { member: ChatMember | null } }>('/api/3.0/chat/me', { answer: 'record', errorHandle });
  return data.data.member;
}

/** Returns the channel id of the conversation with a user. Creates the conversation if there is none. */
export async function connectUsers(userId: string): Promise<string | undefined> {
  const { data } = await http.post<{ data?: { channel_external_id?: string } }>(path`/api/3.0/chat/connect/user/${userId}`, undefined, {
    answer: 'record',
  });
  return data.data?.channel_external_id;
}

/** Shows no error message, because the contacts also reload by themselves. */
export async function getChatContacts(searchTerm: string): Promise<ChatContact[]> {
  const { data } = await http.get<{ data?: { items?: ChatContact[] } }>('/api/3.0/chat/contacts', {
    answer: 'record',
    params: { search_term: searchTerm },
    errorHandle: false,
  });
  return data.data?.items ?? [];
}

type OutgoingMessage = QueuedMessage['streamMessage'] & { customId: string };

/** Sends a message to the server, which checks it before posting it. Returns the infraction if the message is held back. */
export async function sendMessage(cid: string, message: OutgoingMessage): Promise<string | undefined> {
  const { data } = await http.post<{ data?: { infraction?: string } }>(
    '/api/3.0/send-message',
    { channel_id: cid, message },
    { answer: 'record' },
  );
  return data.data?.infraction;
}

export const acceptChatTerms = (cid: string) => http.post<unknown>('/api/3.0/chat/accept-terms', { channel_id: cid });

export const dismissFirstMarketplaceProjectChatTips = (channelId: string) =>
  http.post<unknown>('/api/3.0/chat/accept-first-project-tips', { channel_external_id: channelId });

/** Tells the server that the cleaner has seen a conversation. No screen uses it yet. */
export const viewChannel = (channelId: string) => http.post<unknown>('/api/3.0/chat/view-channel', { channel_external_id: channelId });
