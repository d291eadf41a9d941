import type { ChatConnection } from '../hooks/useChat';
import { createChatClient } from '../platform/chatClient';
import { OutdatedError } from '../platform/outdated';
import { getMemberInfo } from '../services/chat';
import type { ChatMember } from '../services/contractor';
import { appEnv, streamIOUrl } from '../utils/config';
import { logError } from '../utils/logError';

const environmentsWithChat = ['automation', 'quality', 'production', 'chat1', 'chat2'];

/** What the service says to a key that it doesn't take. */
const keyRefused = [43, 2];

type ChatOpening = {
  apiKey: string;
  /** Nobody has asked for this attempt: its failure is no news. */
  isQuiet: boolean;
  onMember: (member: ChatMember) => void;
  /** Gives whether there is another key, with which the app connects anew. */
  onKeyRefused: () => boolean;
};

/** Connects the logged-in cleaner to the chat service. */
export async function openChat({ apiKey, isQuiet, onMember, onKeyRefused }: ChatOpening): Promise<ChatConnection> {
  if (!environmentsWithChat.includes(appEnv)) return { status: 'unavailable' };
  try {
    const member = await getMemberInfo({ errorHandle: !isQuiet });
    if (!member?.external_id) return { status: 'unavailable' };
    onMember(member);

    const userId = String(member.external_id);
    const client = await createChatClient(apiKey, streamIOUrl);
    const answer = await client.connectUser({ id: userId, name: member.full_name ?? undefined }, tokensOf(member));
    return { status: 'connected', client, userId, unreadCount: answer?.me?.total_unread_count ?? 0 };
  } catch (error) {
    logError(error);
    if (error instanceof OutdatedError) return { status: 'outdated' };
    return isKeyRefused(error) && onKeyRefused() ? { status: 'connecting' } : { status: 'failed', failure: error };
  }
}

/**
 * The client asks for a token when it connects, and for another one whenever that has expired. When none is to be had it gets
 * the old one: the service refuses it once more, and the client asks again after a while.
 */
function tokensOf({ external_token }: ChatMember) {
  let token = external_token ?? '';
  let isFirst = true;
  return async () => {
    const member = isFirst ? undefined : await getMemberInfo({ errorHandle: false }).catch(logError);
    isFirst = false;
    token = member?.external_token ?? token;
    return token;
  };
}

/** The client tells of the service's refusal in JSON, as the failure's message. */
function isKeyRefused(error: unknown) {
  try {
    return keyRefused.includes(JSON.parse((error as Error).message).code);
  } catch {
    return false;
  }
}
