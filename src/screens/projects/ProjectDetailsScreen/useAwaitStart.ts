import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useJobRefresh } from './useJobRefresh';

const MINUTE = 60_000;

/** Reloads the job every minute until it can be started, because only the server knows when. */
export function useAwaitStart(isWaiting: boolean) {
  const refresh = useEffectEvent(useJobRefresh());
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => {
      // Timers also run in hidden browser tabs. The job reloads when the cleaner returns.
      if (AppState.currentState !== 'background') refresh();
    }, MINUTE);
    return () => clearInterval(timer);
  }, [isWaiting]);
}
