import { useState } from 'react';
import type { Channel } from 'stream-chat';
import { useAdminSession } from '../../../hooks/useAdminSession';
import { useAppState } from '../../../hooks/useAppState';
import { useChannelState } from '../../../hooks/useChannelState';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { useTryAgain } from '../../../hooks/useTryAgain';
import { logError } from '../../../utils/logError';

/** Marks the conversation as read whenever its newest message is visible, except in an admin session. */
export function useMarkRead(channel: Channel, isEndInSight: boolean) {
  const { adminSession } = useAdminSession().authState;
  const isSeen = useAppState() === 'active' && isEndInSight && !adminSession;
  const newestId = useChannelState(channel, ({ state }) => state.latestMessages.at(-1)?.id);
  const [failure, setFailure] = useState<unknown>();
  const [tries, setTries] = useState(0);

  const markRead = async () => {
    if (!isSeen || channel.countUnread() === 0) return;
    try {
      await channel.markRead();
      setFailure(undefined);
    } catch (error) {
      logError(error);
      setFailure(error);
    }
  };
  useOnFocus(markRead, `${newestId} ${isSeen} ${tries}`);
  useTryAgain(failure, () => setTries(tries + 1));
}
