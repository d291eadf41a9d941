import { useSyncExternalStore } from 'react';
import type { Channel } from 'stream-chat';

/**
 * Returns a value of a chat channel and re-renders only when it changes. `read` must return a primitive or an object that the chat client
 * replaces with each change.
 */
export function useChannelState<Value>(channel: Channel, read: (channel: Channel) => Value): Value {
  const subscribe = (changed: () => void) => {
    // `getClient` throws for a disconnected channel, which doesn't change any more.
    if (channel.disconnected) return () => {};
    const { unsubscribe } = channel.getClient().on(({ type, cid }) => {
      // Ignore the events of other channels. Events without a `cid`, such as a user's presence, concern all channels.
      if (cid && cid !== channel.cid) return;
      // The client emits this event just before it updates its channels.
      if (type === 'channels.queried') queueMicrotask(changed);
      else changed();
    });
    return unsubscribe;
  };
  return useSyncExternalStore(subscribe, () => read(channel));
}
