import type { Attachment, LocalMessage, UserResponse } from 'stream-chat';
import type { QueuedMessage } from '../../../../services/chat';
import { type AnyMessage, inOrder, messageKey } from '../../../../utils/messageOrder';

/** What the list shows: the service's messages, those that it hasn't delivered yet, and a mark before each day. */
export type ChatRow = AnyMessage | DayRow | typeof BEGINNING;

/** Belongs to the message below it: when that is no longer the day's first, another row takes its place. */
type DayRow = { day: Date; key: string };

/** Stands before the first message of all. */
const BEGINNING = { id: 'beginning', isBeginning: true } as const;

const isQueued = (row: ChatRow): row is QueuedMessage => 'streamMessage' in row;
export const isDay = (row: ChatRow): row is DayRow => 'day' in row;
export const isBeginning = (row: ChatRow): row is typeof BEGINNING => row === BEGINNING;

export const keyOf = (row: ChatRow): string => {
  if (isDay(row)) return row.key;
  return isBeginning(row) ? row.id : messageKey(row);
};

const timeOf = (message: AnyMessage) => (isQueued(message) ? message.createdAt : message.created_at);

/** Messages stay the records that they are, so that only changed ones are drawn anew. */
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
  /** The service's id; absent until it has delivered the message. */
  id?: string;
  /** The author; absent for messages that wait, which are the cleaner's own. */
  user?: UserResponse | null;
  text: string;
  attachments: readonly Attachment[];
  at: Date;
  status: string;
  quoted?: Quoted | null;
  /** How many of each kind. */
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
  // The service still sends what a deleted message said.
  const isDeleted = message.type === 'deleted';
  return {
    id: message.id,
    user: message.user,
    text: (!isDeleted && message.text) || '',
    attachments: (!isDeleted && message.attachments) || [],
    at: message.created_at,
    status: message.status ?? 'received',
    quoted: isDeleted ? undefined : message.quoted_message,
    reactions: Object.entries(message.reaction_groups ?? {}).map(([type, { count }]) => ({ type, count })),
    isDeleted,
  };
}
