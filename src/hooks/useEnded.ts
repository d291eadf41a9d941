import { useSyncExternalStore } from 'react';
import type { Channel } from 'stream-chat';
import { hasEnded } from '../utils/chatChannel';
import { useChat } from './useChat';

/** Returns the `cid` of each conversation that has ended, and re-renders when another one ends. */
export function useEnded(channels: readonly Channel[]): readonly string[] {
  const { client } = useChat();
  const subscribe = (changed: () => void) => {
    const subscription = client?.on(changed);
    return () => subscription?.unsubscribe();
  };
  const findEnded = () =>
    channels
      .filter(hasEnded)
      .map(({ cid }) => cid)
      .join(' ');
  return useSyncExternalStore(subscribe, findEnded).split(' ');
}
