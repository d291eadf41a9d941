import { useEffect, useEffectEvent } from 'react';
import { useJobRefresh } from './useJobRefresh';

const MINUTE = 60_000;

/** Only the platform knows from when on a job may begin: while the cleaner waits for that, its record is read each minute. */
export function useAwaitStart(isWaiting: boolean) {
  const refresh = useEffectEvent(useJobRefresh());
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => refresh(), MINUTE);
    return () => clearInterval(timer);
  }, [isWaiting]);
}
