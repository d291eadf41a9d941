import type { Channel } from 'stream-chat';
import { useOnChatRecovery } from '../../../hooks/useOnChatRecovery';
import { useOnceInFront } from '../../../hooks/useOnceInFront';
import { logError } from '../../../utils/logError';

const EARLIER_MESSAGES = 500;

/** Reloads a conversation when it opens and after a lost connection. */
export function useChannelRefresh(channel: Channel) {
  const refresh = async () => {
    try {
      // The response only adds watchers. Without this, people who left during a lost connection would stay "online".
      channel.state.watchers = {};
      await channel.watch({ presence: true });
      const newest = channel.state.messages.at(-1);
      if (newest) await channel.query({ messages: { limit: EARLIER_MESSAGES, id_lt: newest.id } });
    } catch (error) {
      // The loaded messages stay until the next connection.
      logError(error);
    }
  };
  useOnceInFront(channel, refresh);
  useOnChatRecovery(refresh);
}
