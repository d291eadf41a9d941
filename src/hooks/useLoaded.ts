import { useState } from 'react';
import type { ErrorHandling } from '../services/http';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';

/**
 * Loads a value whenever the screen asks for it. Stale responses are ignored, and after a failure the previous value stays. `isLoading` is
 * true during each load and, without an `initial` value, before the first one.
 */
export function useLoaded<Value>(fetch: (config?: ErrorHandling) => Promise<Value>, initial?: Value) {
  const [value, setValue] = useState(initial);
  const [hasFailed, setHasFailed] = useState(false);
  const [underWay, setUnderWay] = useState(0);
  const [startLoad] = useState(newestWins);

  const read = async (config?: ErrorHandling): Promise<void> => {
    const isNewest = startLoad();
    setUnderWay((count) => count + 1);
    const answer = await fetch(config).then((loaded) => ({ loaded }), logError);
    setUnderWay((count) => count - 1);
    if (!isNewest()) return;
    if (answer) setValue(answer.loaded);
    setHasFailed(!answer);
  };

  return {
    value,
    setValue,
    load: () => read(),
    /** Shows no error message. After a successful action, a message would suggest that the action has failed. */
    loadQuietly: () => read({ errorHandle: false }),
    isLoading: underWay > 0 || (value === undefined && !hasFailed),
    /** Whether the latest load has failed. */
    hasFailed,
  };
}

export type Loaded<Value> = ReturnType<typeof useLoaded<Value>>;
