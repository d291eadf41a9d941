import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query';
import { http } from '../services/http';
import { type QueryParams, queryString } from '../utils/queryString';
import { useOnFetched } from './useOnFetched';

export type PaginationOptions<Page> = {
  params?: QueryParams;
  /** The name of the page's parameter. */
  pageKey: string;
  /** The number of the page after the given one; undefined after the last. */
  getNextPageParam: (lastPage: Page) => number | undefined;
  /** Takes the place of the GET request. */
  queryFn?: (context: { pageParam: number }) => Promise<Page>;
  /** Runs after every page, with all that have arrived. */
  onSuccess?: (data: InfiniteData<Page, number>) => void;
};

/** Reads a list page by page through the request cache. Other parameters start it again from the first page. */
export function useFetchPagination<Page>(
  url: string,
  { params = {}, pageKey, getNextPageParam, queryFn, onSuccess }: PaginationOptions<Page>,
) {
  const address = `${url}?${queryString(params, '[]')}`;
  const queryKey = [address, 'pages'];
  const fetchPage = async ({ pageParam }: { pageParam: number }) =>
    (await http.get<Page>(`${address}&${pageKey}=${pageParam}`, { answer: 'record' })).data;

  useOnFetched(queryKey, onSuccess);
  return useInfiniteQuery({ queryKey, queryFn: queryFn ?? fetchPage, initialPageParam: 1, getNextPageParam });
}
