import { useState } from 'react';
import type { ErrorHandling } from '../services/http';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';

/**
 * What one screen reads when it asks for it, again at any time: the newest answer wins, and after a failure the value stays as it was.
 * Without a value to start with it counts as loading until the first answer.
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
    /** After something that has worked: a failure would sound like one of that. */
    loadQuietly: () => read({ errorHandle: false }),
    isLoading: underWay > 0 || (value === undefined && !hasFailed),
    /** Whether the newest answer was a failure, until the next one. */
    hasFailed,
  };
}

export type Loaded<Value> = ReturnType<typeof useLoaded<Value>>;
