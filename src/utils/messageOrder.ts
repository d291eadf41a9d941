import type { LocalMessage } from 'stream-chat';
import type { QueuedMessage } from '../services/chat';

export type AnyMessage = LocalMessage | QueuedMessage;

/** A message keeps its key when the service delivers it. */
export const messageKey = (message: AnyMessage): string => message.customId || (message as LocalMessage).id;

/**
 * A conversation with what waits to be delivered. That stands after the message that was the newest when it was sent,
 * since phones' clocks differ from the service's.
 */
export function inOrder(messages: readonly LocalMessage[], queuedMessages: readonly QueuedMessage[]): readonly AnyMessage[] {
  const delivered = new Set(messages.flatMap(({ customId }) => customId ?? []));
  const waiting = queuedMessages.filter(({ customId }) => !delivered.has(customId));
  if (waiting.length === 0) return messages;

  const ordered: AnyMessage[] = [...messages];
  for (const queued of waiting) {
    const before = ordered.findLastIndex((message) => messageKey(message) === queued.follows);
    ordered.splice(before + 1, 0, queued);
  }
  return ordered;
}
