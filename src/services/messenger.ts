/*
 * Lists the conversations and marks one as read. A list that is already loaded keeps its old
 * `unread_count` after `readThread`.
 */
import { http, path } from './http';

/** Conversation in Zelmo's own messenger, not in the app's chat. */
export type Thread = { id: number; encrypted_id: string; unread_count: number; last_message_preview: string | null };

export async function fetchThreads({ errorHandle = true } = {}): Promise<Thread[]> {
  const { data } = await http.get<Thread[]>('/api/1.0/messenger/get-threads', { answer: 'list', errorHandle });
  return data;
}

export async function readThread(id: number): Promise<void> {
  // A GET request that changes the thread, addressed by the numeric `id`, not by `encrypted_id`.
  await http.get(path`/api/1.0/messenger/thread/${id}/mark-as-read`, { errorHandle: false });
}
