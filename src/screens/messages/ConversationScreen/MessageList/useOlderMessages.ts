import { useState } from 'react';
import type { Channel } from 'stream-chat';
import { useChannelState } from '../../../../hooks/useChannelState';
import { logError } from '../../../../utils/logError';

const PAGE = 100;

export function useOlderMessages(channel: Channel) {
  const hasOlder = useChannelState(channel, ({ state }) => state.messagePagination.hasPrev);
  const [status, setStatus] = useState<'idle' | 'loading' | 'failed'>('idle');

  const loadOlder = async () => {
    const oldest = channel.state.messages[0];
    if (status === 'loading' || !hasOlder || !oldest) return;
    setStatus('loading');
    try {
      await channel.query({ messages: { limit: PAGE, id_lt: oldest.id } });
      setStatus('idle');
    } catch (error) {
      logError(error);
      setStatus('failed');
    }
  };

  return { hasOlder, hasFailed: status === 'failed', loadOlder };
}
