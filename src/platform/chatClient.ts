import type { StreamChat } from 'stream-chat';
import { laterScript } from './laterScript';

/**
 * Creates a client for the chat service, whose code is loaded on first use. After a lost connection, each screen refreshes its own
 * conversations with `useOnChatRecovery`.
 */
export async function createChatClient(apiKey: string, url: string): Promise<StreamChat> {
  const stream = await laterScript(() => import('stream-chat'));
  return new stream.StreamChat(apiKey, {
    timeout: 30_000,
    recoverStateOnReconnect: false,
    // Hide secrets, because the client logs failed requests and the monitoring service records the log.
    redact: ['authorization', 'data'],
    ...(url && { baseURL: url }),
  });
}
