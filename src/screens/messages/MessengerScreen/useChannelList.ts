import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import type { StreamChat } from 'stream-chat';
import { useEnded } from '../../../hooks/useEnded';
import { useOnChatRecovery } from '../../../hooks/useOnChatRecovery';
import { logError } from '../../../utils/logError';

/** The client takes a while for each conversation: with more of them at once the scrolling would halt. */
const PAGE = 10;
/** More than these the service doesn't give in one answer. */
const MOST_AT_ONCE = 30;

/** The cleaner's conversations, the newest first: page by page, and moving up as somebody writes. */
export function useChannelList(client: StreamChat) {
  const [manager] = useState(() => client.createChannelManager({}));
  const { channels, pagination, error, initialized } = useSyncExternalStore(
    (changed) => manager.state.subscribe(changed),
    () => manager.state.getLatestValue(),
  );
  const ended = useEnded(channels);
  const [hasPageFailed, setHasPageFailed] = useState(false);

  const filter = { type: 'messaging', members: { $in: [client.userID ?? ''] }, disabled: false };
  const sort = { updated_at: -1 } as const;
  // A row shows the last message alone.
  const options = { message_limit: 1, presence: true, watch: true };

  const load = () => manager.queryChannels(filter, sort, { ...options, limit: PAGE });

  /** Puts what has happened meanwhile on top, and leaves the rest where the cleaner has scrolled. */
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
    /** Where the next page begins. What `catchUp` has brought comes again. */
    next: pagination.options.offset,
    hasPageFailed,
    load,
    loadMore,
  };
}
