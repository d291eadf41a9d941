import { useEffect, useEffectEvent, useRef } from 'react';
import { onNetworkChange } from '../platform/network';
import { isFoundWrong } from '../utils/requestError';
import { useAppState } from './useAppState';

const FIRST_PAUSE = 5_000;
const LONGEST_PAUSE = 5 * 60_000;

/**
 * Tries again what has failed, until there is no `failure`: after pauses that grow, and at once when there is a network again
 * or the app comes back to the front. Each new failure is another value. A refusal stays: once the session has ended, each try
 * would ask for the password anew, over a form whose cleaner doesn't log in just now.
 */
export function useTryAgain(failure: unknown, tryAgain: () => void) {
  const passing = !isFoundWrong(failure) && failure;
  const pause = useRef(FIRST_PAUSE);
  const tryFailed = () => {
    if (passing) tryAgain();
  };
  const tryNow = useEffectEvent(tryFailed);
  useAppState({ onAppStateActive: tryFailed });

  useEffect(() => {
    if (!passing) {
      pause.current = FIRST_PAUSE;
      return;
    }
    const timer = setTimeout(() => tryNow(), pause.current);
    pause.current = Math.min(2 * pause.current, LONGEST_PAUSE);
    return () => clearTimeout(timer);
  }, [passing]);

  useEffect(
    () =>
      onNetworkChange((change) => {
        if (change === 'online') tryNow();
      }),
    [],
  );
}
