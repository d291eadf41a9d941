import { useSyncExternalStore } from 'react';
import type { Channel } from 'stream-chat';

/**
 * Something that a chat channel holds, as it is now. The view is drawn anew only when just that has changed:
 * `read` gives a plain value or a record that the chat's client replaces with each change.
 */
export function useChannelState<Value>(channel: Channel, read: (channel: Channel) => Value): Value {
  const subscribe = (changed: () => void) => {
    // One that has ended changes no more, and has no client to ask.
    if (channel.disconnected) return () => {};
    const { unsubscribe } = channel.getClient().on(({ type, cid }) => {
      // What happens elsewhere is none of its business; people come and go for all channels at once.
      if (cid && cid !== channel.cid) return;
      // The client tells of an answer just before it takes over what stands in it.
      if (type === 'channels.queried') queueMicrotask(changed);
      else changed();
    });
    return unsubscribe;
  };
  return useSyncExternalStore(subscribe, () => read(channel));
}
