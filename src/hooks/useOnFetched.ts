import { hashKey, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Calls `onFetched` after a successful fetch that this screen has started, but not after those that other screens start for the same key.
 * The screen must call the returned function whenever it starts a fetch.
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
