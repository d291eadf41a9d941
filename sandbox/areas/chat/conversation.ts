export type Attachment = { type: string; [detail: string]: unknown };

export type ChatMessage = {
  id: string;
  userId: number;
  text: string;
  at: string;
  attachments: Attachment[];
  quotedId?: string;
  /** The app's own name for a message that it has sent. */
  customId?: string;
  reactions: { userId: number; type: string }[];
  /** Its author has taken it back; the service still sends what it said. */
  isDeleted?: boolean;
};

export type Conversation = {
  id: string;
  /** User ids. */
  members: number[];
  createdAt: string;
  /** Rises with every message and every other change. */
  updatedAt: string;
  disabled: boolean;
  offerId?: number;
  /** What else the platform has noted with it, among that a record for each member under their id. */
  notes: Record<string, unknown>;
  /** In order. */
  messages: ChatMessage[];
  /** Until when each member has read. */
  readAt: Record<number, string>;
};

export const unreadOf = ({ messages, readAt }: Conversation, userId: number) => {
  const until = readAt[userId] ?? '';
  return messages.filter((one) => one.userId !== userId && one.at > until).length;
};

/** Unread messages of all somebody's conversations, and in how many they are. */
export function unreadTotals(conversations: Conversation[], userId: number) {
  const counts = conversations.filter(({ members, disabled }) => members.includes(userId) && !disabled).map((one) => unreadOf(one, userId));
  return { total_unread_count: counts.reduce((sum, count) => sum + count, 0), unread_channels: counts.filter(Boolean).length };
}

/** Adds what somebody says; each moment is later than the one before, since messages are ordered by it. */
export function say(conversation: Conversation, message: Partial<ChatMessage> & { userId: number }): ChatMessage {
  const before = conversation.messages.at(-1);
  const at = new Date(Math.max(Date.now(), before ? Date.parse(before.at) + 1 : 0)).toISOString();
  const said = { id: `${conversation.id}-${conversation.messages.length + 1}`, text: '', at, attachments: [], reactions: [], ...message };
  conversation.messages.push(said);
  conversation.updatedAt = said.at;
  conversation.readAt[said.userId] = said.at;
  return said;
}

/** The conversation of two people, which begins when somebody first asks for it. */
export function between(conversations: Conversation[], one: number, other: number): Conversation {
  const known = conversations.find(({ members }) => members.includes(one) && members.includes(other));
  if (known) return known;
  const now = new Date().toISOString();
  const id = `chat-${one}-${other}`;
  const begun = { id, members: [one, other], createdAt: now, updatedAt: now, disabled: false, notes: {}, messages: [], readAt: {} };
  conversations.push(begun);
  return begun;
}
