import { useEffect, useEffectEvent } from 'react';
import type { Channel } from 'stream-chat';
import { logError } from '../../../utils/logError';

const EARLIER_MESSAGES = 500;

/** Brings an open conversation up to date when it opens and after a lost connection; gives the way to do so. */
export function useChannelRefresh(channel: Channel) {
  const refresh = async () => {
    try {
      await channel.watch({ presence: true });
      const newest = channel.state.messages.at(-1);
      if (newest) await channel.query({ messages: { limit: EARLIER_MESSAGES, id_lt: newest.id } });
    } catch (error) {
      logError(error); // what was there stays, and the next connection tries again
    }
  };

  const forceChannelUpdate = useEffectEvent(refresh);
  useEffect(() => {
    forceChannelUpdate();
    const { unsubscribe } = channel.getClient().on('connection.recovered', () => void forceChannelUpdate());
    return unsubscribe;
  }, [channel]);

  return refresh;
}
