import { useEffect, useState } from 'react';
import type { Event } from 'stream-chat';
import { useAppState } from './useAppState';
import { useChat } from './useChat';
import { useOnceInFront } from './useOnceInFront';

/** Runs when the chat has its connection back; while the cleaner is elsewhere it would cost data for nobody, and waits until they return. */
export function useOnChatRecovery(run: () => void) {
  const { client } = useChat();
  const [recovery, setRecovery] = useState<Event>();
  useEffect(() => client?.on('connection.recovered', setRecovery).unsubscribe, [client]);
  const isInBackground = useAppState() === 'background';
  useOnceInFront(!isInBackground && recovery, run);
}
