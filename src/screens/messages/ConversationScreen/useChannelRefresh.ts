import { useEffect } from 'react';
import type { Channel } from 'stream-chat';
import { logError } from '../../../utils/logError';

const EARLIER_MESSAGES = 500;

/** Brings an open conversation up to date when it opens and after a lost connection. */
export function useChannelRefresh(channel: Channel) {
  useEffect(() => {
    const refresh = async () => {
      try {
        await channel.watch({ presence: true });
        const newest = channel.state.messages.at(-1);
        if (newest) await channel.query({ messages: { limit: EARLIER_MESSAGES, id_lt: newest.id } });
      } catch (error) {
        logError(error); // what was there stays, and the next connection tries again
      }
    };
    refresh();
    const { unsubscribe } = channel.getClient().on('connection.recovered', () => void refresh());
    return unsubscribe;
  }, [channel]);
}
