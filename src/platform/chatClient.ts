import type { StreamChat } from 'stream-chat';
import { laterScript } from './laterScript';

/**
 * A client of the hosted chat service, whose code is fetched when somebody first needs it. After a lost connection
 * each screen brings its own conversations up to date, with `useOnChatRecovery`.
 */
export async function createChatClient(apiKey: string, url: string): Promise<StreamChat> {
  const stream = await laterScript(() => import('stream-chat'));
  return new stream.StreamChat(apiKey, {
    timeout: 30_000,
    recoverStateOnReconnect: false,
    // It logs failures itself, which the monitoring service reads as text.
    redact: ['authorization', 'data'],
    ...(url && { baseURL: url }),
  });
}
