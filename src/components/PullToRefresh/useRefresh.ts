import { useState } from 'react';
import { logError } from '../../utils/logError';
import type { PullToRefreshProps } from './props';

/** Runs one refresh at a time, and returns whether it is in progress. */
export function useRefresh({ onRefresh, isRefreshing = false }: PullToRefreshProps) {
  const [isPulled, setIsPulled] = useState(false);
  const refreshing = isPulled || isRefreshing;

  const refresh = async () => {
    if (isPulled) return;
    setIsPulled(true);
    await Promise.resolve(onRefresh()).catch(logError);
    setIsPulled(false);
  };

  return { refreshing, refresh };
}
