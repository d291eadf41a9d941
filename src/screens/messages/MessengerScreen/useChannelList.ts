import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import type { Channel, StreamChat } from 'stream-chat';
import { useEnded } from '../../../hooks/useEnded';
import { useOnChatRecovery } from '../../../hooks/useOnChatRecovery';
import { hasEnded } from '../../../utils/chatChannel';
import { logError } from '../../../utils/logError';

/** The chat client takes a while for each conversation, so a larger page would interrupt scrolling. */
const PAGE = 10;
/** The chat service doesn't return more conversations at once. */
const MOST_AT_ONCE = 30;

/** Loads the conversations page by page, newest first. A new message moves its conversation to the top. */
export function useChannelList(client: StreamChat) {
  const [manager] = useState(() => {
    const loaded: Channel[] = [];
    return client.createChannelManager({
      queryChannelsOverride: async (filters, sort, options) => {
        // When a conversation ends, the following ones move up on the server.
        const offset = loaded.filter((channel) => !hasEnded(channel)).length;
        const page = await client.queryChannels(filters, sort, { ...options, offset });
        loaded.push(...page);
        return page;
      },
    });
  });
  const { channels, pagination, error, initialized } = useSyncExternalStore(
    (changed) => manager.state.subscribe(changed),
    () => manager.state.getLatestValue(),
  );
  const ended = useEnded(channels);
  const [hasPageFailed, setHasPageFailed] = useState(false);

  const filter = { type: 'messaging', members: { $in: [client.userID ?? ''] }, disabled: false };
  const sort = { updated_at: -1 } as const;
  // A row shows only the last message.
  const options = { message_limit: 1, presence: true, watch: true };

  const load = () => manager.queryChannels(filter, sort, { ...options, limit: PAGE });

  /** Puts the newest conversations on top and keeps the other loaded ones. */
  const catchUp = async () => {
    if (!initialized) return load();
    const newest = await client.queryChannels(filter, sort, { ...options, limit: MOST_AT_ONCE });
    manager.setChannels((loaded) => [...newest, ...loaded.filter((channel) => !newest.includes(channel))]);
  };

  const loadMore = async () => {
    setHasPageFailed(false);
    try {
      await manager.loadNext();
    } catch (failure) {
      logError(failure);
      setHasPageFailed(true);
    }
  };

  const start = useEffectEvent(() => void load());
  useOnChatRecovery(() => void catchUp().catch(logError));
  useEffect(() => {
    manager.registerSubscriptions();
    start();
    return () => void manager.unregisterSubscriptions();
  }, [manager]);

  return {
    channels: channels.filter(({ cid }) => !ended.includes(cid)),
    isLoaded: initialized,
    hasFailed: Boolean(error),
    hasMore: pagination.hasNext,
    hasPageFailed,
    load,
    loadMore,
  };
}
