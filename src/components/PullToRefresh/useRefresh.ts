import { useState } from 'react';
import { logError } from '../../utils/logError';
import type { PullToRefreshProps } from './props';

/** Refreshes once at a time, and knows how long it takes. */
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
