import { useEffect, useEffectEvent, useRef } from 'react';
import { onNetworkChange } from '../platform/network';
import { useAppState } from './useAppState';

const FIRST_PAUSE = 5_000;
const LONGEST_PAUSE = 5 * 60_000;

/**
 * Tries again what has failed, until there is no `failure`: after pauses that grow, and at once when there is a network again
 * or the app comes back to the front. Each new failure is another value.
 */
export function useTryAgain(failure: unknown, tryAgain: () => void) {
  const pause = useRef(FIRST_PAUSE);
  const tryFailed = () => {
    if (failure) tryAgain();
  };
  const tryNow = useEffectEvent(tryFailed);
  useAppState({ onAppStateActive: tryFailed });

  useEffect(() => {
    if (!failure) {
      pause.current = FIRST_PAUSE;
      return;
    }
    const timer = setTimeout(() => tryNow(), pause.current);
    pause.current = Math.min(2 * pause.current, LONGEST_PAUSE);
    return () => clearTimeout(timer);
  }, [failure]);

  useEffect(
    () =>
      onNetworkChange((change) => {
        if (change === 'online') tryNow();
      }),
    [],
  );
}
