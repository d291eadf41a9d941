import type { ChatConnection } from '../hooks/useChat';
import { createChatClient } from '../platform/chatClient';
import { OutdatedError } from '../platform/outdated';
import { getMemberInfo } from '../services/chat';
import type { ChatMember } from '../services/contractor';
import { appEnv, streamIOUrl } from '../utils/config';
import { logError } from '../utils/logError';

const environmentsWithChat = ['automation', 'quality', 'production', 'chat1', 'chat2'];

/** Error codes of the chat service for an API key that it refuses. */
const keyRefused = [43, 2];

const CONNECT_TIMEOUT = 30_000;

type ChatOpening = {
  apiKey: string;
  /** Whether to hide a failure, because the cleaner hasn't asked for this attempt. */
  isQuiet: boolean;
  onMember: (member: ChatMember) => void;
  /** Called when the service refuses the key. Returns whether the app reconnects with another one. */
  onKeyRefused: () => boolean;
};

export async function openChat({ apiKey, isQuiet, onMember, onKeyRefused }: ChatOpening): Promise<ChatConnection> {
  if (!environmentsWithChat.includes(appEnv)) return { status: 'unavailable' };
  try {
    const member = await getMemberInfo({ errorHandle: !isQuiet });
    if (!member?.external_id) return { status: 'unavailable' };
    onMember(member);

    const userId = String(member.external_id);
    const client = await createChatClient(apiKey, streamIOUrl);
    // The client itself would wait forever for a service that doesn't answer.
    const limit = setTimeout(() => client.disconnectUser().catch(logError), CONNECT_TIMEOUT);
    const user = { id: userId, name: member.full_name ?? undefined };
    const answer = await client.connectUser(user, tokensOf(member)).finally(() => clearTimeout(limit));
    return { status: 'connected', client, userId, unreadCount: answer?.me?.total_unread_count ?? 0 };
  } catch (error) {
    logError(error);
    if (error instanceof OutdatedError) return { status: 'outdated' };
    return isKeyRefused(error) && onKeyRefused() ? { status: 'connecting' } : { status: 'failed', failure: error };
  }
}

/**
 * Returns the function that gives the client a token: on connecting, and whenever the last one has expired. Without a new token, it returns
 * the old one: the service refuses it, and the client asks again later.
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

/** The client puts the service's response into the error's message, as JSON. */
function isKeyRefused(error: unknown) {
  try {
    return keyRefused.includes(JSON.parse((error as Error).message).code);
  } catch {
    return false;
  }
}
