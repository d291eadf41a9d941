import type { Attachment } from 'stream-chat';

/** A message as it was sent; what happened to it stands in `status`: "received", or the infraction that the platform found. */
export type QueuedMessage = {
  customId: string;
  streamMessage: { text?: string; attachments?: Attachment[]; quoted_message_id?: string | null };
  status: string;
  createdAt: Date;
  channelId: string;
};

export type TranslationLanguage = { code: string; language: string };
