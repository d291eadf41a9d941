import { useEffect, useState, useSyncExternalStore } from 'react';
import type { StreamChat } from 'stream-chat';
import { logError } from '../../../utils/logError';

/** The client takes a while for each conversation: with more of them at once the scrolling would halt. */
const PAGE = 10;

/** The cleaner's conversations, the newest first: page by page, and moving up as somebody writes. */
export function useChannelList(client: StreamChat) {
  const [manager] = useState(() => client.createChannelManager({}));
  const { channels, pagination, error, initialized } = useSyncExternalStore(
    (changed) => manager.state.subscribe(changed),
    () => manager.state.getLatestValue(),
  );
  const [hasPageFailed, setHasPageFailed] = useState(false);

  const load = () =>
    manager.queryChannels(
      { type: 'messaging', members: { $in: [client.userID ?? ''] }, disabled: false },
      { updated_at: -1 },
      // A row shows the last message alone.
      { limit: PAGE, message_limit: 1, presence: true, watch: true },
    );

  const loadMore = async () => {
    setHasPageFailed(false);
    try {
      await manager.loadNext();
    } catch (failure) {
      logError(failure);
      setHasPageFailed(true);
    }
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, and after each lost connection
  useEffect(() => {
    manager.registerSubscriptions();
    load();
    const { unsubscribe } = client.on('connection.recovered', () => void load());
    return () => {
      unsubscribe();
      manager.unregisterSubscriptions();
    };
  }, [client, manager]);

  return { channels, isLoaded: initialized, hasFailed: Boolean(error), hasMore: pagination.hasNext, hasPageFailed, load, loadMore };
}
