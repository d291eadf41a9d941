import type { Attachment, LocalMessage, UserResponse } from 'stream-chat';
import type { QueuedMessage } from '../../../../services/chat';
import { chosenAttachments } from '../../../../utils/chatAttachment';
import { type AnyMessage, inOrder, messageKey, timeOf } from '../../../../utils/messageOrder';

/** A delivered or queued message, the heading of a day, or the beginning of the conversation. */
export type ChatRow = AnyMessage | DayRow | typeof BEGINNING;

/** The key contains the key of the day's first message. If older messages of that day load, the day gets a new row. */
type DayRow = { day: Date; key: string };

/** Shown above the very first message. */
const BEGINNING = { id: 'beginning', isBeginning: true } as const;

const isQueued = (row: ChatRow): row is QueuedMessage => 'streamMessage' in row;
export const isDay = (row: ChatRow): row is DayRow => 'day' in row;
export const isBeginning = (row: ChatRow): row is typeof BEGINNING => row === BEGINNING;

export const keyOf = (row: ChatRow): string => {
  if (isDay(row)) return row.key;
  return isBeginning(row) ? row.id : messageKey(row);
};

/** Returns the list's rows. The message objects stay the same, so that only changed ones re-render. */
export function chatRows(messages: readonly LocalMessage[], queuedMessages: readonly QueuedMessage[], isComplete: boolean): ChatRow[] {
  let nextDay = 0;
  const rows = inOrder(messages, queuedMessages).flatMap<ChatRow>((message) => {
    const time = timeOf(message);
    if (time.getTime() < nextDay) return message;
    nextDay = new Date(time).setHours(24, 0, 0, 0);
    return [{ day: time, key: `day of ${keyOf(message)}` }, message];
  });
  return isComplete ? [BEGINNING, ...rows] : rows;
}

export type Quoted = Pick<LocalMessage, 'type' | 'text' | 'attachments'>;

export type ShownMessage = {
  /** From the chat service. Undefined until the message is delivered. */
  id?: string;
  /** The author. Undefined for queued messages, which are the cleaner's own. */
  user?: UserResponse | null;
  text: string;
  attachments: readonly Attachment[];
  at: Date;
  status: string;
  quoted?: Quoted | null;
  reactions: readonly { type: string; count: number }[];
  isDeleted: boolean;
  queued?: QueuedMessage;
};

export function toShownMessage(message: LocalMessage | QueuedMessage, loaded: readonly LocalMessage[]): ShownMessage {
  if (isQueued(message)) {
    const { streamMessage, createdAt, status } = message;
    return {
      text: streamMessage.text ?? '',
      attachments: streamMessage.attachments ?? [],
      at: createdAt,
      status,
      quoted: loaded.find(({ id }) => id === streamMessage.quoted_message_id),
      reactions: [],
      isDeleted: false,
      queued: message,
    };
  }
  // The chat service still sends the content of a deleted message.
  const isDeleted = message.type === 'deleted';
  return {
    id: message.id,
    user: message.user,
    text: (!isDeleted && message.text) || '',
    attachments: isDeleted ? [] : chosenAttachments(message),
    at: message.created_at,
    status: message.status ?? 'received',
    quoted: isDeleted ? undefined : message.quoted_message,
    reactions: Object.entries(message.reaction_groups ?? {}).map(([type, { count }]) => ({ type, count })),
    isDeleted,
  };
}
