import { useQuery, useQueryClient } from '@tanstack/react-query';
import { http } from '../services/http';
import { type QueryParams, queryString } from '../utils/queryString';
import { useOnFetched } from './useOnFetched';

export type FetchOptions<Data> = {
  params?: QueryParams;
  /** Replaces the GET request. The URL is then only the cache key. */
  fetcher?: () => Promise<Data>;
  /** Called after each successful fetch that this screen has started. */
  onSuccess?: (data: Data) => void;
};

/** Loads a record through the request cache, which all screens share. Nothing is loaded while `url` is null. */
export function useFetch<Data>(url: string | null, { params, fetcher, onSuccess }: FetchOptions<Data> = {}) {
  const address = url !== null && params ? `${url}?${queryString(params)}` : url;
  const queryKey = [address];
  const startFetch = useOnFetched(queryKey, onSuccess);
  const queryFn = async () => {
    startFetch();
    return fetcher ? fetcher() : (await http.get<Data>(address ?? '', { answer: 'record' })).data;
  };

  const client = useQueryClient();
  const { data, error, isFetching, refetch } = useQuery({ queryKey, queryFn, enabled: address !== null });

  /** Replaces the cached value, or reloads it if called without one. */
  const mutate = async (value?: Data): Promise<void> => {
    if (value !== undefined) {
      // A response in flight would overwrite the new value.
      client.cancelQueries({ queryKey });
      client.setQueryData(queryKey, value);
    } else if (address !== null) await refetch();
  };

  return { data, error, mutate, loading: isFetching, isValidating: isFetching };
}
