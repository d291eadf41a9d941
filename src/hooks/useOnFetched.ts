import { hashKey, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

/** Calls back with an entry of the request cache whenever a fetch has brought it up to date. */
export function useOnFetched<Data>(queryKey: QueryKey, onFetched: ((data: Data) => void) | undefined) {
  const cache = useQueryClient().getQueryCache();
  const hash = hashKey(queryKey);
  const tell = useEffectEvent((data: Data) => onFetched?.(data));

  useEffect(
    () =>
      cache.subscribe((event) => {
        if (event.query.queryHash !== hash || event.type !== 'updated') return;
        if (event.action.type === 'success' && !event.action.manual) tell(event.action.data);
      }),
    [cache, hash],
  );
}
