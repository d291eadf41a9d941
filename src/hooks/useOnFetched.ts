import { hashKey, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Calls back with an entry of the request cache when a fetch of this very screen has brought it up to date, not when another
 * screen has asked for the same. The screen's fetches say so themselves: by the function that this gives.
 */
export function useOnFetched<Data>(queryKey: QueryKey, onFetched: ((data: Data) => void) | undefined) {
  const cache = useQueryClient().getQueryCache();
  const hash = hashKey(queryKey);
  const hasAsked = useRef(false);
  const tell = useEffectEvent((data: Data) => onFetched?.(data));

  useEffect(
    () =>
      cache.subscribe((event) => {
        if (event.query.queryHash !== hash || event.type !== 'updated' || !hasAsked.current) return;
        const { action } = event;
        if (action.type === 'success' && !action.manual) tell(action.data);
        if (action.type === 'success' || action.type === 'error') hasAsked.current = false;
      }),
    [cache, hash],
  );

  return () => {
    hasAsked.current = true;
  };
}
