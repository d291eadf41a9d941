import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Event, StreamChat } from 'stream-chat';
import { playSound } from '../platform/sound';
import { isWithin } from '../utils/timing';

const QUIET_TIME = 10_000;

/**
 * Plays a sound for new messages from others, then pauses for `QUIET_TIME`. While a conversation is open, only its messages count. Returns
 * a function that mutes and unmutes the sound.
 */
export function useNewMessageSound(client?: StreamChat, activeChannel?: string) {
  const [isFrozen, setIsFrozen] = useState(false);
  const rungAt = useRef(0);

  const ring = useEffectEvent(({ user, cid }: Event) => {
    const isAside = activeChannel !== undefined && activeChannel !== cid;
    if (isFrozen || isAside || user?.id === client?.userID || isWithin(QUIET_TIME, rungAt.current)) return;
    rungAt.current = Date.now();
    playSound(require('../sounds/new-message-notification.wav'));
  });
  useEffect(() => {
    const listener = (event: Event) => ring(event);
    const subscriptions = [client?.on('message.new', listener), client?.on('notification.message_new', listener)];
    return () => {
      for (const subscription of subscriptions) subscription?.unsubscribe();
    };
  }, [client]);

  return (freeze: boolean) => {
    if (!freeze) rungAt.current = 0;
    setIsFrozen(freeze);
  };
}
