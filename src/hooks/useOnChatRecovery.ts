import { useEffect, useState } from 'react';
import type { Event } from 'stream-chat';
import { useAppState } from './useAppState';
import { useChat } from './useChat';
import { useOnceInFront } from './useOnceInFront';

/** Calls `run` when the chat has reconnected. If the cleaner is elsewhere, it waits until they return, to use less mobile data. */
export function useOnChatRecovery(run: () => void) {
  const { client } = useChat();
  const [recovery, setRecovery] = useState<Event>();
  useEffect(() => client?.on('connection.recovered', setRecovery).unsubscribe, [client]);
  const isInBackground = useAppState() === 'background';
  useOnceInFront(!isInBackground && recovery, run);
}
