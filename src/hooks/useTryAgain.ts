import { useEffect, useEffectEvent, useRef } from 'react';
import { onNetworkChange } from '../platform/network';
import { isFoundWrong } from '../utils/requestError';
import { useAppState } from './useAppState';

const FIRST_PAUSE = 5_000;
const LONGEST_PAUSE = 5 * 60_000;

/**
 * Retries with backoff until there is no `failure`, and immediately when the device is online again or the app becomes active. Each new
 * failure must be a new value. Refused requests aren't retried: after the end of a session, each retry would ask for the password again and
 * interrupt a cleaner who is filling in a form.
 */
export function useTryAgain(failure: unknown, tryAgain: () => void) {
  const retriable = !isFoundWrong(failure) && failure;
  const pause = useRef(FIRST_PAUSE);
  const tryFailed = () => {
    if (retriable) tryAgain();
  };
  const tryNow = useEffectEvent(tryFailed);
  useAppState({ onAppStateActive: tryFailed });

  useEffect(() => {
    if (!retriable) {
      pause.current = FIRST_PAUSE;
      return;
    }
    const timer = setTimeout(() => tryNow(), pause.current);
    pause.current = Math.min(2 * pause.current, LONGEST_PAUSE);
    return () => clearTimeout(timer);
  }, [retriable]);

  useEffect(
    () =>
      onNetworkChange((change) => {
        if (change === 'online') tryNow();
      }),
    [],
  );
}
