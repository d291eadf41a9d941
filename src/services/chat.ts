import type { Attachment } from 'stream-chat';
import type { ChatMember } from './contractor';
import { http, path } from './http';

export type ChatFile = { uri: string; name: string /** Its MIME type. */; type: string; kind: 'image' | 'video' | 'document' };

/** A file that goes with a conversation's next message, and how far it is on its way to the chat service. */
export type ChatUpload = {
  id: string;
  channelId: string;
  file: ChatFile;
  status: 'uploading' | 'uploaded' | 'failed';
  url: string;
  thumb_url?: string;
};

/**
 * A message as it was sent; how far it is stands in `status`: "sending", "interrupted" by the app's end, "received", "failed",
 * or the infraction that the platform found.
 */
export type QueuedMessage = {
  customId: string;
  streamMessage: { text?: string; attachments?: Attachment[]; mentioned_users?: string[]; quoted_message_id?: string | null };
  status: string;
  createdAt: Date;
  channelId: string;
  /** The key of the message that was the newest then; none in an empty conversation. */
  follows?: string;
};

export type ChatContact = { id: number; user_id: number; full_name?: string | null; profile_picture_full_path?: string | null };

export type TranslationLanguage = { code: string; language: string };

/** Who the cleaner is in the chat, with the token to connect. */
export async function getMemberInfo({ errorHandle = true } = {}): Promise<ChatMember | null> {
  const { data } = await http.get<{ data: { member: ChatMember | null } }>('/api/3.0/chat/me', { answer: 'record', errorHandle });
  return data.data.member;
}

/** Finds or begins the conversation with somebody, and gives its channel's id. */
export async function connectUsers(userId: string): Promise<string> {
  const { data } = await http.post<{ data: { channel_external_id: string } }>(path`/api/3.0/chat/connect/user/${userId}`, undefined, {
    answer: 'record',
  });
  return data.data.channel_external_id;
}

export async function getChatContacts(searchTerm: string): Promise<ChatContact[]> {
  const { data } = await http.get<{ data?: { items?: ChatContact[] } }>('/api/3.0/chat/contacts', {
    answer: 'record',
    params: { search_term: searchTerm },
  });
  return data.data?.items ?? [];
}

type OutgoingMessage = QueuedMessage['streamMessage'] & { customId: string };

/** The platform looks at every message before it posts it, and gives the infraction that keeps it back. */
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

/** Tells the platform that the cleaner has seen a conversation. */
export const viewChannel = (channelId: string) => http.post<unknown>('/api/3.0/chat/view-channel', { channel_external_id: channelId });
