import { useQuery, useQueryClient } from '@tanstack/react-query';
import { http } from '../services/http';
import { type QueryParams, queryString } from '../utils/queryString';
import { useOnFetched } from './useOnFetched';

export type FetchOptions<Data> = {
  params?: QueryParams;
  /** Takes the place of the GET request; the address then only names the entry. */
  fetcher?: () => Promise<Data>;
  /** Runs after every successful fetch that this screen has asked for. */
  onSuccess?: (data: Data) => void;
};

/** Reads a record at an address through the request cache, which all screens share; nothing is read while the address is null. */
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

  /** Puts a value in place of the entry's, or fetches it again when none is given. */
  const mutate = async (value?: Data): Promise<void> => {
    if (value !== undefined) {
      // An answer that is on its way doesn't know of it.
      client.cancelQueries({ queryKey });
      client.setQueryData(queryKey, value);
    } else if (address !== null) await refetch();
  };

  return { data, error, mutate, loading: isFetching, isValidating: isFetching };
}
