import type { Channel } from 'stream-chat';
import { useAppState } from '../../../hooks/useAppState';
import { useChannelState } from '../../../hooks/useChannelState';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { logError } from '../../../utils/logError';

/** What the cleaner has in front of them counts as read: the conversation as it opens, and each message that comes. */
export function useMarkRead(channel: Channel) {
  const isInFront = useAppState() === 'active';
  const newestId = useChannelState(channel, ({ state }) => state.latestMessages.at(-1)?.id);
  useOnFocus(() => {
    if (isInFront && channel.countUnread() > 0) channel.markRead().catch(logError);
  }, `${newestId} ${isInFront}`);
}
