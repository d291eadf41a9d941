import { useEffect, useEffectEvent } from 'react';
import { useJobRefresh } from './useJobRefresh';

const MINUTE = 60_000;

/** Reloads the job every minute until it can be started, because only the server knows when. */
export function useAwaitStart(isWaiting: boolean) {
  const refresh = useEffectEvent(useJobRefresh());
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => refresh(), MINUTE);
    return () => clearInterval(timer);
  }, [isWaiting]);
}
