export type Attachment = { type: string; [detail: string]: unknown };

export type ChatMessage = {
  id: string;
  userId: number;
  text: string;
  at: string;
  attachments: Attachment[];
  quotedId?: string;
  /** Id that the app assigns to a message when it sends it. */
  customId?: string;
  reactions: { userId: number; type: string }[];
  /** The service still sends the text of deleted messages. */
  isDeleted?: boolean;
};

export type Conversation = {
  id: string;
  /** User ids. */
  members: number[];
  createdAt: string;
  /** Time of the newest message, or of the conversation's start. */
  updatedAt: string;
  disabled: boolean;
  offerId?: number;
  /** Custom fields of the channel, including a record for each member by user id. */
  notes: Record<string, unknown>;
  /** Oldest first. */
  messages: ChatMessage[];
  /** Time up to which each member has read, by user id. */
  readAt: Record<number, string>;
};

export const unreadOf = ({ messages, readAt }: Conversation, userId: number) => {
  const until = readAt[userId] ?? '';
  return messages.filter((one) => one.userId !== userId && one.at > until).length;
};

/** Returns the number of a user's unread messages, and of the conversations that contain them. */
export function unreadTotals(conversations: Conversation[], userId: number) {
  const counts = conversations.filter(({ members, disabled }) => members.includes(userId) && !disabled).map((one) => unreadOf(one, userId));
  return { total_unread_count: counts.reduce((sum, count) => sum + count, 0), unread_channels: counts.filter(Boolean).length };
}

/** Adds a message. Its time is later than the previous one's, because messages are ordered by time. */
export function say(conversation: Conversation, message: Partial<ChatMessage> & { userId: number }): ChatMessage {
  const before = conversation.messages.at(-1);
  const at = new Date(Math.max(Date.now(), before ? Date.parse(before.at) + 1 : 0)).toISOString();
  const said = { id: `${conversation.id}-${conversation.messages.length + 1}`, text: '', at, attachments: [], reactions: [], ...message };
  conversation.messages.push(said);
  conversation.updatedAt = said.at;
  conversation.readAt[said.userId] = said.at;
  return said;
}

/** Returns the conversation between two people, and creates it if needed. */
export function between(conversations: Conversation[], one: number, other: number): Conversation {
  const known = conversations.find(({ members }) => members.includes(one) && members.includes(other));
  if (known) return known;
  const now = new Date().toISOString();
  const id = `chat-${one}-${other}`;
  const begun = { id, members: [one, other], createdAt: now, updatedAt: now, disabled: false, notes: {}, messages: [], readAt: {} };
  conversations.push(begun);
  return begun;
}
