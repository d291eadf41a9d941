import type { LocalMessage } from 'stream-chat';
import type { QueuedMessage } from '../services/chat';

export type AnyMessage = LocalMessage | QueuedMessage;

/** Returns a key that stays the same when the chat service delivers the message. */
export const messageKey = (message: AnyMessage): string => message.customId || (message as LocalMessage).id;

export const timeOf = (message: AnyMessage): Date => ('streamMessage' in message ? message.createdAt : message.created_at);

/**
 * Returns a conversation with its queued messages. Each comes after the message that was the newest when it was sent, because the clocks of
 * phone and service may differ. If that message is gone, e.g. because it was blocked and the app has restarted, the time decides.
 */
export function inOrder(messages: readonly LocalMessage[], queuedMessages: readonly QueuedMessage[]): readonly AnyMessage[] {
  const delivered = new Set(messages.flatMap(({ customId }) => customId ?? []));
  const waiting = queuedMessages.filter(({ customId }) => !delivered.has(customId));
  if (waiting.length === 0) return messages;

  const ordered: AnyMessage[] = [...messages];
  for (const queued of waiting) {
    const followed = ordered.findLastIndex((message) => messageKey(message) === queued.follows);
    const before = followed < 0 ? ordered.findLastIndex((message) => timeOf(message) <= queued.createdAt) : followed;
    ordered.splice(before + 1, 0, queued);
  }
  return ordered;
}
