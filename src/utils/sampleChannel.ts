/*
 * Builds a stand-alone chat channel from plain data, with defaults that each test can override in
 * part.
 */
import type { Channel, LocalMessage, UserResponse } from 'stream-chat';

type Sample = {
  data?: object;
  other?: Partial<Omit<UserResponse, 'name'>> & { name?: string | null };
  messages?: Partial<LocalMessage>[];
  unread?: number;
  /** Until when the other person has read the messages. */
  readUntil?: Date;
};

/** For tests: a conversation between the cleaner "7" and the customer "9". */
export function sampleChannel({ data = {}, other, messages = [], unread = 0, readUntil = new Date(0) }: Sample = {}): Channel {
  const customer = { id: '9', name: 'Eva Maria Stone', image: 'https://example.com/eva.png', ...other };
  // Ids follow the position, "m0", "m1" and so on. The message is spread last, so its own id, date
  // or attachments win.
  const loaded = messages.map((message, index) => ({ id: `m${index}`, created_at: new Date(), attachments: [], ...message }));
  // The cast hides that only these fields exist: code that reads another one gets undefined,
  // without a type error.
  return {
    id: 'c1',
    cid: 'messaging:c1',
    data,
    state: {
      members: { 7: { user: { id: '7' } }, 9: { user: customer } },
      watchers: {},
      messages: loaded,
      latestMessages: loaded,
      messagePagination: { hasPrev: false },
      unreadCount: unread,
      read: { 9: { user: customer, last_read: readUntil } },
    },
    // Listeners can be added and removed, but no event ever reaches them.
    getClient: () => ({ on: () => ({ unsubscribe: () => {} }) }),
  } as unknown as Channel;
}
